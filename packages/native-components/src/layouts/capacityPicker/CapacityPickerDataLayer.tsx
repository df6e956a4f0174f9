import { useState } from "react";
import type { RouteParams, ScreenProps } from "../../routes";
import { returnWithParams, setParams } from "../../utilities/navigation";
import { getClassFormRoute } from "../classForm";
import { CapacityPicker } from "./CapacityPicker";
import { type ErrorCode, validateCapacity } from "./CapacityPicker.utils";

type CapacityPickerProps = ScreenProps<"CreateClassScheduleCapacity" | "UpdateClassScheduleCapacity">;

export const CapacityPickerDataLayer = ({ navigation, route }: CapacityPickerProps) => {
  const [errorCode, setErrorCode] = useState<ErrorCode | null>(null);
  const params: RouteParams["CreateClassScheduleCapacity"] & RouteParams["UpdateClassScheduleCapacity"] =
    route.params;
  const { capacity, usedCapacity } = params ?? {};
  const hasLimitedCapacity = params?.hasLimitedCapacity ?? false;
  const onSave = () => {
    const error = validateCapacity({ capacity, hasLimitedCapacity, usedCapacity });
    if (error) return setErrorCode(error);
    // Only return `capacity` for a limited class. Otherwise, the form keeps its number, in case the
    // instructor limits the class again. `params?.hasLimitedCapacity` is undefined if the instructor hasn't
    // chosen anything. The form then keeps its own value.
    const capacityParams = hasLimitedCapacity
      ? { capacity, hasLimitedCapacity }
      : { hasLimitedCapacity: params?.hasLimitedCapacity };
    returnWithParams({ navigation, ...getClassFormRoute(params ?? {}, capacityParams) });
  };
  return (
    <CapacityPicker
      capacity={capacity}
      errorCode={errorCode}
      hasLimitedCapacity={hasLimitedCapacity}
      onChange={(capacityParams) => setParams({ navigation, params: capacityParams })}
      onCloseError={() => setErrorCode(null)}
      onSave={onSave}
    />
  );
};
