import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useRef, useState } from "react";
import { View } from "react-native";
import { ApplyButton } from "../../../components/filterSheet";
import { Seekbar } from "../../../components/seekbar";
import { Text } from "../../../components/text";
import type { RouteParams } from "../../../routes";
import { generateSetParams } from "../../../utilities/navigation";
import { DAY_END, getClock, getHoursText, type Hours } from "../hours";
import { SEEKBAR_WIDTH, styles } from "./TimeModal.styles";
import { type End, getHour, getNearerEnd, getStop, moveEnd, STOPS } from "./TimeModal.utils";

export const TimeForm = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events">>();
  const [hours, setHours] = useState<Hours>({ endTime: params?.endTime, startTime: params?.startTime });
  /** The end that the finger holds. */
  const held = useRef<End>("startTime");
  const onTouch = (position: number, isStart: boolean) => {
    const hour = getHour(position);
    if (isStart) held.current = getNearerEnd(hour, hours);
    const end = held.current;
    setHours((current) => moveEnd(current, end, hour));
  };
  const getThumb = (label: string, end: End, hour: number) => {
    const stop = getStop(hour);
    return {
      label,
      onStep: (step: number) => setHours((current) => moveEnd(current, end, getHour(stop + step))),
      stop,
      text: getClock(hour, ":00"),
    };
  };
  const onApply = () => {
    generateSetParams({ navigation, params: { ...hours, isTimeOn: true } })();
    onHide();
  };
  return (
    <>
      <Seekbar
        onTouch={onTouch}
        stops={STOPS}
        style={styles.centered}
        thumbs={[
          getThumb("From", "startTime", hours.startTime ?? 0),
          getThumb("To", "endTime", hours.endTime ?? DAY_END),
        ]}
        width={SEEKBAR_WIDTH}
      />
      <View style={[styles.labels, styles.centered]}>
        <Text style={styles.label}>12:00am</Text>
        <Text style={styles.label}>11:59pm</Text>
      </View>
      <Text aria-live="polite" style={styles.time}>
        {getHoursText(hours, ":00")}
      </Text>
      <ApplyButton marginTop={107} onPress={onApply} />
    </>
  );
};
