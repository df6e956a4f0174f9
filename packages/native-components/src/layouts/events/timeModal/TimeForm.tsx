/*
 * Draws the time bar with a thumb for each end of the range, the chosen range as text and the
 * apply button. Touches and steps are reported to the caller, which owns the range and passes it
 * back as `hours`.
 */
import { useWindowDimensions, View } from "react-native";
import { ApplyButton } from "../../../components/filterSheet";
import { Seekbar } from "../../../components/seekbar";
import { Text } from "../../../components/text";
import { DAY_END, formatHour, formatHourRange, type Hours } from "../hours";
import { getTimeBarWidth, styles } from "./TimeModal.styles";
import { getHourAtBarPosition, getStopIndexForHour, type RangeEnd, STOP_COUNT } from "./TimeModal.utils";

type TimeFormProps = {
  hours: Hours;
  onApply: () => void;
  onTouch: (position: number, isTouchStart: boolean) => void;
  setHour: (end: RangeEnd, hour: number) => void;
};

export const TimeForm = ({ hours, onApply, onTouch, setHour }: TimeFormProps) => {
  // A step moves by stops on the bar, not by hours. One step back from 7am, which is stop 1, leads
  // to stop 0 and so to midnight, because the bar has no stops for 1 to 6.
  const getThumb = (label: string, end: RangeEnd, hour: number) => {
    const stop = getStopIndexForHour(hour);
    return {
      label,
      onStep: (step: number) => setHour(end, getHourAtBarPosition(stop + step)),
      stop,
      text: formatHour(hour, ":00"),
    };
  };
  // The bar and the row of labels share this width, which keeps the labels under the ends of the
  // bar.
  const width = getTimeBarWidth(useWindowDimensions().width);
  return (
    <>
      <Seekbar
        onTouch={onTouch}
        stops={STOP_COUNT}
        style={styles.centered}
        thumbs={[
          getThumb("From", "startTime", hours.startTime ?? 0),
          getThumb("To", "endTime", hours.endTime ?? DAY_END),
        ]}
        width={width}
      />
      <View style={[styles.labels, styles.centered, { width }]}>
        <Text style={styles.label}>12:00am</Text>
        <Text style={styles.label}>11:59pm</Text>
      </View>
      <Text aria-live="polite" style={styles.time}>
        {formatHourRange(hours, ":00")}
      </Text>
      <ApplyButton marginTop={107} onPress={onApply} />
    </>
  );
};
