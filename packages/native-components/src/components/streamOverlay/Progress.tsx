import { useEffect, useEffectEvent, useRef, useState } from "react";
import { type GestureResponderEvent, View } from "react-native";
import { getStepDirection, SLIDER_PROPS } from "../seekbar/slider";
import { useGetTouchOffset } from "../seekbar/useGetTouchOffset";
import { Text } from "../text";
import { styles } from "./StreamOverlay.styles";
import { getTimeText, hasHours } from "./StreamOverlay.utils";

/** After a drag the player needs a moment to get there. */
const SEEK_DELAY_MS = 250;
const KEY_STEP = 5;

const Time = ({ seconds }: { seconds: number }) => (
  <View style={[styles.time, hasHours(seconds) && styles.timeWide]}>
    <Text style={styles.timeText}>{getTimeText(seconds)}</Text>
  </View>
);

export type ProgressProps = {
  onDrag: (isDragging: boolean) => void;
  /** Takes a second of the playlist. */
  onGoTo: (seconds: number) => void;
  /** Where one part ends and the next begins. */
  seams: readonly number[];
  totalDuration: number;
  totalPlaybackTime: number;
};

/** The bar on which a recording is dragged through, between the time that has passed and all of it. */
export const Progress = ({ onDrag, onGoTo, seams, totalDuration, totalPlaybackTime }: ProgressProps) => {
  const [width, setWidth] = useState(0);
  const [draggedShare, setDraggedShare] = useState<number | null>(null);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const getShare = (seconds: number) => (totalDuration > 0 ? Math.min(seconds / totalDuration, 1) : 0);
  const percent = (share: number) => `${share * 100}%` as const;
  const playedShare = getShare(totalPlaybackTime);
  const getTouchOffset = useGetTouchOffset();
  const getTouchedShare = (event: GestureResponderEvent, isStart = false) =>
    width > 0 ? Math.min(Math.max(getTouchOffset(event, isStart) / width, 0), 1) : 0;

  const drag = (isStart: boolean) => (event: GestureResponderEvent) => {
    clearTimeout(settling.current);
    setDraggedShare(getTouchedShare(event, isStart));
    onDrag(true);
  };
  const finishDrag = () => {
    settling.current = setTimeout(() => {
      setDraggedShare(null);
      onDrag(false);
    }, SEEK_DELAY_MS);
  };
  // The bar goes away while the video loads, also from under a finger.
  const stop = useEffectEvent(() => {
    clearTimeout(settling.current);
    if (draggedShare !== null) onDrag(false);
  });
  useEffect(() => () => stop(), []);
  const release = (event: GestureResponderEvent) => {
    onGoTo(getTouchedShare(event) * totalDuration);
    finishDrag();
  };
  const move = (name: string) => {
    const step = getStepDirection(name);
    if (step) onGoTo(totalPlaybackTime + step * KEY_STEP);
  };
  return (
    <View style={styles.progress}>
      <Time seconds={totalPlaybackTime} />
      <View
        {...SLIDER_PROPS}
        aria-label="Position"
        aria-valuemax={Math.floor(totalDuration)}
        aria-valuemin={0}
        aria-valuenow={totalPlaybackTime}
        aria-valuetext={getTimeText(totalPlaybackTime)}
        onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName)}
        onKeyDown={({ nativeEvent }) => move(nativeEvent.key)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onMoveShouldSetResponder={() => true}
        onResponderGrant={drag(true)}
        onResponderMove={drag(false)}
        onResponderRelease={release}
        onResponderTerminate={finishDrag}
        onResponderTerminationRequest={() => false}
        onStartShouldSetResponder={() => true}
        style={styles.bar}
      >
        <View style={styles.track} />
        <View style={[styles.fill, { width: percent(playedShare) }]} />
        {seams.map((seam) => (
          <View key={seam} style={[styles.seam, { left: percent(getShare(seam)) }]} />
        ))}
        <View style={[styles.circle, { left: percent(draggedShare ?? playedShare) }]} />
      </View>
      <Time seconds={totalDuration} />
    </View>
  );
};
