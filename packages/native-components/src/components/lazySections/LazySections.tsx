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
  isVisible?: boolean;
  sections: readonly LazySection[];
};

/** About the height of a part that hasn't been drawn yet. */
const DEFAULT_HEIGHT = 280;

/** How far someone may scroll until a change is on screen. */
const SCROLL_MARGIN = 100;

const styles = StyleSheet.create({ unrendered: { height: DEFAULT_HEIGHT } });

/** Whoever reads on at the top keeps what they see when a place above it opens or closes. */
const anchor = { minIndexForVisible: 0 };

/**
 * Parts below one another that each load something of their own, once they are less than a screen away. Each shows as
 * soon as it can, whatever the others do, and nothing comes under a finger that is about to press something else.
 */
export const LazySections = ({ footer, isVisible = true, sections }: LazySectionsProps) => {
  // The first part comes with the first drawing, the others after it.
  const [renderedCount, setRenderedCount] = useState(1);
  const [contentStates, setContentStates] = useState<Readonly<Record<string, ContentState | undefined>>>({});
  const [slotStates, setSlotStates] = useState<Readonly<Record<string, SlotState | undefined>>>({});
  const enqueueRender = useRenderQueue();
  // What the page measures changes with every move of a finger, and mostly nothing has to be drawn for it.
  const measurements = useRef({
    requestedCount: renderedCount,
    heights: new Map<string, number>(),
    height: SCREEN_HEIGHT,
    top: 0,
  });

  // Below a part that may not belong here nothing has its place yet. What showed there would keep that part from closing.
  const firstUndecidedIndex = sections.findIndex(({ element }) => element === undefined);
  const isPositionKnown = (index: number) => firstUndecidedIndex < 0 || index <= firstUndecidedIndex;
  const getSlotState = ({ element, key }: LazySection) =>
    slotStates[key] ?? (element === null ? "closed" : "reserved");
  const getContentState = (section: LazySection, index: number) => {
    if (section.element === null) return "empty";
    return isPositionKnown(index) || getSlotState(section) !== "reserved"
      ? contentStates[section.key]
      : undefined;
  };
  const getSlotLayouts = () =>
    sections.map((section, index) => ({
      content: getContentState(section, index),
      height: measurements.current.heights.get(section.key) ?? DEFAULT_HEIGHT,
      state: getSlotState(section),
    }));
  const updateSlotStates = () => {
    const { height, top } = measurements.current;
    const slotLayouts = getSlotLayouts();
    const next = getNextSlotStates(slotLayouts, {
      bottom: top + height,
      isAnchored: hasScrollAnchoring,
      isVisible,
      scrollMargin: SCROLL_MARGIN,
      top,
    });
    if (next.some((state, index) => state !== slotLayouts[index]?.state)) {
      setSlotStates(Object.fromEntries(sections.map(({ key }, index) => [key, next[index]])));
    }
  };
  const loadNearbySections = () => {
    const { height, top } = measurements.current;
    const count = countSlotsAbove(getSlotLayouts(), top + 2 * height);
    while (measurements.current.requestedCount < count) {
      const next = ++measurements.current.requestedCount;
      enqueueRender(next, () => setRenderedCount(next));
    }
  };
  const updateSections = () => {
    updateSlotStates();
    loadNearbySections();
  };
  // Before anything is painted: what is drawn first never moves. The next parts can wait for that.
  useLayoutEffect(updateSlotStates);
  useEffect(loadNearbySections);

  const reportContent = (sectionKey: string, content: ContentState | undefined) =>
    setContentStates((current) =>
      current[sectionKey] === content ? current : { ...current, [sectionKey]: content },
    );
  const recordHeight = (sectionKey: string, height: number) => {
    // A closed place opens with the height that it had.
    if (height) measurements.current.heights.set(sectionKey, height);
  };
  const footerIndex = countSlotsBeforeFooter(sections.map(getContentState));
  const slots = sections.map((section, index) =>
    index < renderedCount ? (
      <Slot
        hasVisiblePlaceholder={getContentState(section, index) !== "empty" && isPositionKnown(index)}
        index={index}
        key={section.key}
        sectionKey={section.key}
        onMeasure={recordHeight}
        onReportContent={reportContent}
        onEnqueueRender={enqueueRender}
        state={getSlotState(section)}
        placeholder={section.placeholder}
      >
        {section.element}
      </Slot>
    ) : (
      <View key={section.key} style={getSlotState(section) !== "closed" && styles.unrendered} />
    ),
  );
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      maintainVisibleContentPosition={anchor}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height) measurements.current.height = nativeEvent.layout.height;
        updateSections();
      }}
      onScroll={({ nativeEvent }) => {
        measurements.current.top = nativeEvent.contentOffset.y;
        updateSections();
      }}
      removeClippedSubviews
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
    >
      {[...slots.slice(0, footerIndex), <Fragment key="end">{footer}</Fragment>, ...slots.slice(footerIndex)]}
    </ScrollView>
  );
};
