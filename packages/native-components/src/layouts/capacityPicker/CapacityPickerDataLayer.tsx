import { useState } from "react";
import type { ScreenProps } from "../../routes";
import { generateNavigate, generateSetParams } from "../../utilities/navigation";
import { CapacityPicker } from "./CapacityPicker";
import { type ErrorCode, findError } from "./CapacityPicker.utils";

type CapacityPickerProps = ScreenProps<"CreateClassScheduleCapacity" | "UpdateClassScheduleCapacity">;

export const CapacityPickerDataLayer = ({ navigation, route }: CapacityPickerProps) => {
  const [errorCode, setErrorCode] = useState<ErrorCode | null>(null);
  const { capacity, usedCapacity } = route.params ?? {};
  const hasLimitedCapacity = route.params?.hasLimitedCapacity ?? false;
  const onSave = () => {
    const error = findError({ capacity, hasLimitedCapacity, usedCapacity });
    if (error) return setErrorCode(error);
    generateNavigate({
      navigation,
      // The form keeps the number for whoever limits the places again.
      params: hasLimitedCapacity ? { capacity, hasLimitedCapacity } : { hasLimitedCapacity },
      routeName: route.name === "UpdateClassScheduleCapacity" ? "UpdateClassSchedule" : "CreateClassSchedule",
    })();
  };
  return (
    <CapacityPicker
      capacity={capacity}
      errorCode={errorCode}
      hasLimitedCapacity={hasLimitedCapacity}
      onChange={(places) => generateSetParams({ navigation, params: places })()}
      onCloseError={() => setErrorCode(null)}
      onSave={onSave}
    />
  );
};
