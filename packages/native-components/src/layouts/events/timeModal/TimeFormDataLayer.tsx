/*
 * Holds a draft of the time range, starting from the route's params, and hands it to `setParams`
 * when the user applies it. Touches on the bar become hours, and each hour moves one end of the
 * draft.
 */
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useRef, useState } from "react";
import type { RouteParams } from "../../../routes";
import { setParams } from "../../../utilities/navigation";
import type { Hours } from "../hours";
import { TimeForm } from "./TimeForm";
import { getHourAtBarPosition, getNearerRangeEnd, moveRangeEnd, type RangeEnd } from "./TimeModal.utils";

export const TimeFormDataLayer = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events">>();
  const [hours, setHours] = useState<Hours>({ endTime: params?.endTime, startTime: params?.startTime });
  // Chosen when a touch starts and kept for the rest of the drag. Otherwise, a drag that comes
  // close to the other end would begin to move that one.
  const draggedEnd = useRef<RangeEnd>("startTime");
  const setHour = (end: RangeEnd, hour: number) => setHours((current) => moveRangeEnd(current, end, hour));
  const onTouch = (position: number, isTouchStart: boolean) => {
    const hour = getHourAtBarPosition(position);
    if (isTouchStart) draggedEnd.current = getNearerRangeEnd(hour, hours);
    setHour(draggedEnd.current, hour);
  };
  const onApply = () => {
    setParams({ navigation, params: { ...hours, isTimeOn: true } });
    onHide();
  };
  return <TimeForm hours={hours} onApply={onApply} onTouch={onTouch} setHour={setHour} />;
};
