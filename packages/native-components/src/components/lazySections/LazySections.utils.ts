import type { ReactNode } from "react";

export type LazySection = {
  readonly key: string;
  /** Absent while it isn't known yet whether the part belongs here; null when it doesn't. */
  readonly element?: ReactNode;
  /** Stands in its place while it loads. */
  readonly placeholder: ReactNode;
};

/** What a part has to show; it knows none while it loads. One that is "fresh" has only just been filled. */
export type ContentState = "empty" | "filled" | "fresh";

/** A place holds its part or keeps the room for it, unless it is closed. */
export type SlotState = "closed" | "reserved" | "shown";

export type SlotLayout = {
  readonly content: ContentState | undefined;
  readonly height: number;
  readonly state: SlotState;
};

type Viewport = {
  readonly bottom: number;
  readonly top: number;
  /** Whether what is in sight stays there when the height of something above it changes. */
  readonly isAnchored: boolean;
  /** False while something else covers the page. */
  readonly isVisible: boolean;
  /** How far someone may scroll until a change is on screen: what is as near counts as in sight, too. */
  readonly scrollMargin: number;
};

/** From where to where each row reaches. */
const getSlotBounds = (slots: readonly SlotLayout[]) => {
  let end = 0;
  return slots.map(({ height, state }) => {
    const top = end;
    if (state !== "closed") end += height;
    return { bottom: end, top };
  });
};

/** How many rows lie above the given line. */
export const countSlotsAbove = (slots: readonly SlotLayout[], y: number): number =>
  getSlotBounds(slots).filter(({ top }) => top < y).length;

/**
 * How many rows stand above the end of the page. Once all are known, it follows the last that has something to show: places
 * that can't close yet then lie below it, where nobody misses anything.
 */
export const countSlotsBeforeFooter = (contentStates: readonly (ContentState | undefined)[]): number =>
  contentStates.every(Boolean)
    ? contentStates.findLastIndex((content) => content !== "empty") + 1
    : contentStates.length;

/**
 * The places that the rows take next. A place opens and closes only where nobody sees anything move that could be
 * pressed. An answer that has just come waits for those above it, which mostly come at the same moment.
 */
export const getNextSlotStates = (
  slots: readonly SlotLayout[],
  { isAnchored, isVisible, scrollMargin, ...viewport }: Viewport,
): SlotState[] => {
  const slotBounds = getSlotBounds(slots);
  const bottom = viewport.bottom + scrollMargin;
  const top = viewport.top - scrollMargin;
  const isOverlapping = (index: number, from: number, to: number) => {
    const bounds = slotBounds[index];
    return bounds !== undefined && bounds.top < to && bounds.bottom > from;
  };
  const isInViewport = (index: number) => isOverlapping(index, top, bottom);
  const footerIndex = countSlotsBeforeFooter(slots.map(({ content }) => content));
  // What stands there can be pressed too.
  const isFooterInViewport = (slotBounds[footerIndex - 1]?.bottom ?? 0) < bottom;
  const isFirstScreen = viewport.top <= viewport.bottom - viewport.top;
  // The lower edge of a row makes no screen full. Further down placeholders don't, either: what lies above fills it from the
  // top, and the end stays at its foot.
  const isViewportBlank = !slots.some(
    ({ content, state }, index) =>
      content !== "empty" &&
      (state === "shown" || (state === "reserved" && isFirstScreen)) &&
      isOverlapping(index, viewport.top + scrollMargin, viewport.bottom),
  );
  const isAboveViewport = (index: number) => top > 0 && (slotBounds[index]?.bottom ?? 0) <= top;
  const isClosing = (index: number) => slots[index]?.content === "empty" && slots[index].state !== "closed";
  const closingHeight = slots.reduce((sum, { height }, index) => (isClosing(index) ? sum + height : sum), 0);
  // A phone pulls a page that has become too short for its place back to the end, before it keeps what is in sight.
  const fillsScreen = (slotBounds.at(-1)?.bottom ?? 0) - closingHeight >= viewport.bottom;
  const canToggle = (index: number): boolean => {
    const bounds = slotBounds[index];
    if (isAboveViewport(index)) return isVisible && isAnchored && (fillsScreen || !isClosing(index));
    if (!isVisible || (bounds && bounds.top >= bottom)) return true;
    if (isViewportBlank && slots[index]?.state !== "closed") return true;
    return (
      !isFooterInViewport &&
      !slots.some(
        ({ state }, otherIndex) => otherIndex > index && state === "shown" && isInViewport(otherIndex),
      )
    );
  };
  const areSlotsAboveLoaded = (index: number): boolean =>
    !slots.some(({ content }, otherIndex) => otherIndex < index && !content && isInViewport(otherIndex));

  return slots.map(({ content, state }, index) => {
    if ((state === "closed") !== (content === "empty") && !canToggle(index)) {
      return state === "closed" ? "closed" : "reserved";
    }
    if (content === "empty") return "closed";
    if (!content) return "reserved";
    return content === "filled" || state === "shown" || areSlotsAboveLoaded(index) ? "shown" : "reserved";
  });
};
