import { Fragment, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SCREEN_HEIGHT } from "../../utilities/platform";
import { hasScrollAnchoring } from "./hasScrollAnchoring";
import {
  type ContentState,
  countSlotsAbove,
  countSlotsBeforeFooter,
  getNextSlotStates,
  type LazySection,
  type SlotState,
} from "./LazySections.utils";
import { Slot } from "./Slot";
import { useRenderQueue } from "./useQueuedValue";

type LazySectionsProps = {
  /** Stands after the last part. */
  footer: ReactNode;
  /** False while something else covers the page. */
  isSeen?: boolean;
  parts: readonly LazySection[];
};

/** About the height of a part that hasn't been drawn yet. */
const DEFAULT_HEIGHT = 280;

/** How far someone may scroll until a change is on screen. */
const SLACK = 100;

const styles = StyleSheet.create({ far: { height: DEFAULT_HEIGHT } });

/** Whoever reads on at the top keeps what they see when a place above it opens or closes. */
const anchor = { minIndexForVisible: 0 };

/**
 * Parts below one another that each load something of their own, once they are less than a screen away. Each shows as
 * soon as it can, whatever the others do, and nothing comes under a finger that is about to press something else.
 */
export const LazySections = ({ footer, isSeen = true, parts }: LazySectionsProps) => {
  // The first part comes with the first drawing, the others after it.
  const [near, setNear] = useState(1);
  const [contents, setContents] = useState<Readonly<Record<string, ContentState | undefined>>>({});
  const [slotStates, setSlotStates] = useState<Readonly<Record<string, SlotState | undefined>>>({});
  const enqueueRender = useRenderQueue();
  // What the page measures changes with every move of a finger, and mostly nothing has to be drawn for it.
  const measures = useRef({ asked: near, heights: new Map<string, number>(), height: SCREEN_HEIGHT, top: 0 });

  // Below a part that may not belong here nothing has its place yet. What showed there would keep that part from closing.
  const firstUnsure = parts.findIndex(({ element }) => element === undefined);
  const isPlaced = (index: number) => firstUnsure < 0 || index <= firstUnsure;
  const getSlotState = ({ element, key }: LazySection) =>
    slotStates[key] ?? (element === null ? "closed" : "reserved");
  const getContentState = (part: LazySection, index: number) => {
    if (part.element === null) return "empty";
    return isPlaced(index) || getSlotState(part) !== "reserved" ? contents[part.key] : undefined;
  };
  const getSlotLayouts = () =>
    parts.map((part, index) => ({
      content: getContentState(part, index),
      height: measures.current.heights.get(part.key) ?? DEFAULT_HEIGHT,
      place: getSlotState(part),
    }));
  const updateSlotStates = () => {
    const { height, top } = measures.current;
    const rows = getSlotLayouts();
    const next = getNextSlotStates(rows, {
      bottom: top + height,
      isAnchored: hasScrollAnchoring,
      isSeen,
      slack: SLACK,
      top,
    });
    if (next.some((place, index) => place !== rows[index]?.place)) {
      setSlotStates(Object.fromEntries(parts.map(({ key }, index) => [key, next[index]])));
    }
  };
  const loadNearbySections = () => {
    const { height, top } = measures.current;
    const count = countSlotsAbove(getSlotLayouts(), top + 2 * height);
    while (measures.current.asked < count) {
      const next = ++measures.current.asked;
      enqueueRender(next, () => setNear(next));
    }
  };
  const update = () => {
    updateSlotStates();
    loadNearbySections();
  };
  // Before anything is painted: what is drawn first never moves. The next parts can wait for that.
  useLayoutEffect(updateSlotStates);
  useEffect(loadNearbySections);

  const reportContent = (name: string, content: ContentState | undefined) =>
    setContents((held) => (held[name] === content ? held : { ...held, [name]: content }));
  const measure = (name: string, height: number) => {
    // A closed place opens with the height that it had.
    if (height) measures.current.heights.set(name, height);
  };
  const end = countSlotsBeforeFooter(parts.map(getContentState));
  const slots = parts.map((part, index) =>
    index < near ? (
      <Slot
        hasVisiblePlaceholder={getContentState(part, index) !== "empty" && isPlaced(index)}
        index={index}
        key={part.key}
        name={part.key}
        onMeasure={measure}
        onReportContent={reportContent}
        onEnqueueRender={enqueueRender}
        place={getSlotState(part)}
        placeholder={part.placeholder}
      >
        {part.element}
      </Slot>
    ) : (
      <View key={part.key} style={getSlotState(part) !== "closed" && styles.far} />
    ),
  );
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={anchor}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height) measures.current.height = nativeEvent.layout.height;
        update();
      }}
      onScroll={({ nativeEvent }) => {
        measures.current.top = nativeEvent.contentOffset.y;
        update();
      }}
      removeClippedSubviews
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
    >
      {[...slots.slice(0, end), <Fragment key="end">{footer}</Fragment>, ...slots.slice(end)]}
    </ScrollView>
  );
};
