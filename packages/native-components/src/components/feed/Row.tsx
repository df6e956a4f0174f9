import { useEffect, useState } from "react";
import { View } from "react-native";
import { type FeedEntry, FeedItem } from "../feedItem";
import type { RowLayouts } from "./useRowLayouts";

type RowProps = { entry: FeedEntry; getHeight: RowLayouts["getHeight"]; onMeasure: RowLayouts["measure"] };

/**
 * An entry that is drawn bit by bit, one part with each frame: as a whole it would make a slow phone stumble while someone
 * scrolls. Until it is complete it keeps the room that it took before, so that nothing below it moves.
 */
export const Row = ({ entry, getHeight, onMeasure }: RowProps) => {
  const [partCount, setPartCount] = useState(1);
  const [minHeight] = useState(() => getHeight(entry));
  const isComplete = partCount === FeedItem.PART_COUNT;
  useEffect(() => {
    if (isComplete) return;
    const frame = requestAnimationFrame(() => setPartCount(partCount + 1));
    return () => cancelAnimationFrame(frame);
  }, [isComplete, partCount]);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        if (isComplete) onMeasure(entry.id, nativeEvent.layout.height);
      }}
      style={!isComplete && { minHeight }}
    >
      <FeedItem item={entry} partCount={partCount} />
    </View>
  );
};
