import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./Seekbar.styles";
import { Thumb, type ThumbProps } from "./Thumb";
import { useGetTouchOffset } from "./useGetTouchOffset";

type SeekbarProps = {
  /**
   * Called when a touch starts or moves. `position` counts the slider's stops (its values) from the left
   * edge: 1.5 is the middle of the second stop.
   */
  onTouch: (position: number, isStart: boolean) => void;
  stops: number;
  style?: StyleProp<ViewStyle>;
  /** A single thumb, or the two ends of a range. */
  thumbs: readonly [ThumbProps, ThumbProps?];
  width: number;
};

/**
 * A slider for a list of values, with one or two thumbs. Each value is a stop, and all stops are equally
 * wide.
 */
export const Seekbar = ({ onTouch, stops, style, thumbs, width }: SeekbarProps) => {
  const themed = useThemeStyles(stylesheets);
  const [first, last] = thumbs;
  const stopWidth = width / stops;
  const getStopCenter = (stop: number) => (stop + 0.5) * stopWidth;
  const getTouchOffset = useGetTouchOffset();
  const generateHandleTouch = (isStart: boolean) => (event: GestureResponderEvent) =>
    onTouch(getTouchOffset(event, isStart) / stopWidth, isStart);
  const fillStart = getStopCenter(last ? first.stop : 0);
  const fillEnd = getStopCenter((last ?? first).stop);
  return (
    <View
      onMoveShouldSetResponder={() => true}
      onResponderGrant={generateHandleTouch(true)}
      onResponderMove={generateHandleTouch(false)}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={() => true}
      style={[stylesheets.main.bar, { width }, style]}
    >
      <View style={themed(["track", "untouched"], { left: getStopCenter(0), width: width - stopWidth })} />
      <View
        style={[
          stylesheets.main.fill,
          stylesheets.main.untouched,
          { left: fillStart, width: fillEnd - fillStart },
        ]}
      />
      {/* The first thumb is rendered last, so that it lies on top of the other one. */}
      {last && <Thumb {...last} center={getStopCenter(last.stop)} stops={stops} />}
      <Thumb {...first} center={getStopCenter(first.stop)} stops={stops} />
    </View>
  );
};
