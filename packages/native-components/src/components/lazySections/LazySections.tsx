import { Fragment, type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { isIos, SCREEN_HEIGHT } from "../../utilities/platform";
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
  /** Shown below the sections. */
  footer: ReactNode;
  /** False while something else covers the list. */
  isVisible?: boolean;
  sections: readonly LazySection[];
};

/** The estimated height of a section that hasn't rendered yet. */
const DEFAULT_HEIGHT = 280;

/**
 * Sections this close to the screen count as visible, in points. The user may scroll them into view before a
 * change is rendered.
 */
const SCROLL_MARGIN = 100;

const styles = StyleSheet.create({ unrendered: { height: DEFAULT_HEIGHT } });

/** Keeps the visible sections in place when a section above them appears or disappears. */
const anchor = { minIndexForVisible: 0 };

/**
 * A scrolling list of sections. Each section loads its own data once it is less than a screen away, and
 * appears as soon as it can. New sections never move anything that the user may be about to press.
 */
export const LazySections = ({ footer, isVisible = true, sections }: LazySectionsProps) => {
  // Initially, only the first section is rendered. The others are added later, one by one.
  const [renderedCount, setRenderedCount] = useState(1);
  const [contentStates, setContentStates] = useState<Readonly<Record<string, ContentState | undefined>>>({});
  const [slotStates, setSlotStates] = useState<Readonly<Record<string, SlotState | undefined>>>({});
  const enqueueRender = useRenderQueue();
  // These values are in a ref, so that the list doesn't re-render with each scroll event.
  const measurements = useRef({
    requestedCount: renderedCount,
    heights: new Map<string, number>(),
    height: SCREEN_HEIGHT,
    top: 0,
  });

  // A section is undecided while it isn't known whether it belongs on the page. The sections below it stay
  // hidden, because they may still move up.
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
  // Shows and hides sections before the next paint, so that visible content doesn't move. Loading more
  // sections is less urgent.
  useLayoutEffect(updateSlotStates);
  useEffect(loadNearbySections);

  const storeContentState = (sectionKey: string, content: ContentState | undefined) =>
    setContentStates((current) =>
      current[sectionKey] === content ? current : { ...current, [sectionKey]: content },
    );
  const recordHeight = (sectionKey: string, height: number) => {
    // Ignores the height of 0 that a hidden section has. When the section reappears, it will have its last
    // real height again.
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
        onReportContent={storeContentState}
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
      // When a section above the visible one grows, an iPhone would clip the visible one before it corrects the
      // scroll position. It then couldn't correct the position any more, and the page would jump.
      removeClippedSubviews={!isIos}
      scrollEventThrottle={50}
      showsVerticalScrollIndicator={false}
    >
      {[...slots.slice(0, footerIndex), <Fragment key="end">{footer}</Fragment>, ...slots.slice(footerIndex)]}
    </ScrollView>
  );
};
