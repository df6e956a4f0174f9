import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { getStepDirection, SLIDER_PROPS } from "../seekbar/slider";
import { useGetTouchOffset } from "../seekbar/useGetTouchOffset";
import { Text } from "../text";
import { styles } from "./StreamOverlay.styles";
import { formatPlaybackTime, hasHours } from "./StreamOverlay.utils";

/** How long the bar still shows the dragged position after a drag. The player needs this time to seek. */
const SEEK_DELAY_MS = 250;
const KEY_STEP_SECONDS = 5;

const TimeLabel = ({ seconds }: { seconds: number }) => (
  <View style={[styles.time, hasHours(seconds) && styles.timeWide]}>
    <Text style={styles.timeText}>{formatPlaybackTime(seconds)}</Text>
  </View>
);

export type ProgressProps = {
  onDrag: (isDragging: boolean) => void;
  /** Called with the new position in the whole recording, in seconds. */
  onSeek: (seconds: number) => void;
  /** The times at which one part of the recording ends and the next one begins, in seconds. */
  partStartTimes: readonly number[];
  totalDuration: number;
  totalPlaybackTime: number;
};

/** The seek bar of a recording, between the elapsed time and the total duration. */
export const Progress = ({
  onDrag,
  onSeek,
  partStartTimes,
  totalDuration,
  totalPlaybackTime,
}: ProgressProps) => {
  const [width, setWidth] = useState(0);
  const [draggedFraction, setDraggedFraction] = useState<number | null>(null);
  const seekTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const getFraction = (seconds: number) => (totalDuration > 0 ? Math.min(seconds / totalDuration, 1) : 0);
  const getPercentage = (fraction: number) => `${fraction * 100}%` as const;
  const playedFraction = getFraction(totalPlaybackTime);
  const getTouchOffset = useGetTouchOffset();
  const getTouchedFraction = (event: GestureResponderEvent, isStart = false) =>
    width > 0 ? Math.min(Math.max(getTouchOffset(event, isStart) / width, 0), 1) : 0;

  const generateHandleDrag = (isStart: boolean) => (event: GestureResponderEvent) => {
    clearTimeout(seekTimer.current);
    setDraggedFraction(getTouchedFraction(event, isStart));
    onDrag(true);
  };
  const finishDrag = () => {
    seekTimer.current = setTimeout(() => {
      setDraggedFraction(null);
      onDrag(false);
    }, SEEK_DELAY_MS);
  };
  // Ends a drag if the bar unmounts in the middle of it.
  const cancelDrag = useEffectEvent(() => {
    clearTimeout(seekTimer.current);
    if (draggedFraction !== null) onDrag(false);
  });
  useEffect(() => () => cancelDrag(), []);
  const handleRelease = (event: GestureResponderEvent) => {
    onSeek(getTouchedFraction(event) * totalDuration);
    finishDrag();
  };
  const handleStepAction = (name: string) => {
    const step = getStepDirection(name);
    if (step) onSeek(totalPlaybackTime + step * KEY_STEP_SECONDS);
  };
  return (
    <View style={styles.progress}>
      <TimeLabel seconds={totalPlaybackTime} />
      <View
        {...SLIDER_PROPS}
        aria-label="Position"
        aria-valuemax={Math.floor(totalDuration)}
        aria-valuemin={0}
        aria-valuenow={totalPlaybackTime}
        aria-valuetext={formatPlaybackTime(totalPlaybackTime)}
        onAccessibilityAction={({ nativeEvent }) => handleStepAction(nativeEvent.actionName)}
        onKeyDown={({ nativeEvent }) => handleStepAction(nativeEvent.key)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onMoveShouldSetResponder={() => true}
        onResponderGrant={generateHandleDrag(true)}
        onResponderMove={generateHandleDrag(false)}
        onResponderRelease={handleRelease}
        onResponderTerminate={finishDrag}
        onResponderTerminationRequest={() => false}
        onStartShouldSetResponder={() => true}
        style={styles.bar}
      >
        <View style={styles.track} />
        <View style={[styles.fill, { width: getPercentage(playedFraction) }]} />
        {partStartTimes.map((startTime) => (
          <View key={startTime} style={[styles.partStart, { left: getPercentage(getFraction(startTime)) }]} />
        ))}
        <View style={[styles.circle, { left: getPercentage(draggedFraction ?? playedFraction) }]} />
      </View>
      <TimeLabel seconds={totalDuration} />
    </View>
  );
};
