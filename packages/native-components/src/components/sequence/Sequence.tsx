import { Fragment, type ReactNode, useRef, useState } from "react";
import { ScrollView } from "react-native";
import { countMounted, countShown, getIsNearEnd, type Part } from "./Sequence.utils";
import { Slot } from "./Slot";

type SequenceProps = {
  /** Stands after the last part. */
  footer: ReactNode;
  parts: readonly Part[];
};

/**
 * Parts below one another that each load something of their own. They appear from the top down, whatever answers first,
 * so that nothing on screen ever moves, and load only shortly before a person gets to them.
 */
export const Sequence = ({ footer, parts }: SequenceProps) => {
  const [settledKeys, setSettledKeys] = useState<ReadonlySet<string>>(new Set());
  const [isNearEnd, setIsNearEnd] = useState(true);
  const [lastMounted, setLastMounted] = useState(0);
  const scrolling = useRef({ content: 0, offset: 0, window: 0 });

  const shown = countShown(parts, settledKeys);
  const nextPart = parts[shown];
  const mounted = countMounted({ isNearEnd, mounted: lastMounted, shown });
  if (mounted !== lastMounted) setLastMounted(mounted);

  const onSettle = (key: string) =>
    setSettledKeys((keys) => (keys.has(key) ? keys : new Set([...keys, key])));
  const onMeasure = (change: Partial<typeof scrolling.current>) => {
    Object.assign(scrolling.current, change);
    setIsNearEnd(getIsNearEnd(scrolling.current));
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      onContentSizeChange={(_, content) => onMeasure({ content })}
      onLayout={({ nativeEvent }) => onMeasure({ window: nativeEvent.layout.height })}
      onScroll={({ nativeEvent }) => onMeasure({ offset: nativeEvent.contentOffset.y })}
      removeClippedSubviews
      scrollEventThrottle={64}
      showsVerticalScrollIndicator={false}
    >
      {parts.slice(0, mounted).map(
        ({ element, key }, index) =>
          element !== undefined && (
            <Slot isShown={index < shown} key={key} name={key} onSettle={onSettle}>
              {element}
            </Slot>
          ),
      )}
      {nextPart ? <Fragment key={nextPart.key}>{nextPart.placeholder}</Fragment> : footer}
    </ScrollView>
  );
};
