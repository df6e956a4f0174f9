import type { ReactNode } from "react";

export type LazySection = {
  readonly key: string;
  /** Null if the section doesn't belong on the page. Undefined while that isn't known yet. */
  readonly element?: ReactNode;
  /** Shown while the section loads. */
  readonly placeholder: ReactNode;
};

/**
 * Whether a section has something to show. "fresh" means that its content has only just loaded. Undefined
 * while the section loads.
 */
export type ContentState = "empty" | "filled" | "fresh";

/**
 * The state of a slot, which is the place of one section in the list. A "reserved" slot keeps space for its
 * section. A "closed" one takes up no space.
 */
export type SlotState = "closed" | "reserved" | "shown";

export type SlotLayout = {
  readonly content: ContentState | undefined;
  readonly height: number;
  readonly state: SlotState;
};

type Viewport = {
  readonly bottom: number;
  readonly top: number;
  /** Whether visible content stays in place when content above it grows or shrinks. */
  readonly isAnchored: boolean;
  /** False while something else covers the list. */
  readonly isVisible: boolean;
  /**
   * Slots this close to the viewport count as visible, in points. The user may scroll them into view before a
   * change is rendered.
   */
  readonly scrollMargin: number;
};

const getSlotBounds = (slots: readonly SlotLayout[]) => {
  let end = 0;
  return slots.map(({ height, state }) => {
    const top = end;
    if (state !== "closed") end += height;
    return { bottom: end, top };
  });
};

/** Returns how many slots begin above the given position. */
export const countSlotsAbove = (slots: readonly SlotLayout[], y: number): number =>
  getSlotBounds(slots).filter(({ top }) => top < y).length;

/**
 * Returns how many slots come before the footer. Once all sections have loaded, the footer follows the last
 * section with content. Empty sections that still take up space then go below the footer. Users can see this
 * space after a quick scroll to the end.
 */
export const countSlotsBeforeFooter = (contentStates: readonly (ContentState | undefined)[]): number =>
  contentStates.every(Boolean)
    ? contentStates.findLastIndex((content) => content !== "empty") + 1
    : contentStates.length;

/**
 * Returns the next state of each slot. A slot only starts or stops taking up space if this doesn't move
 * anything that the user may be about to press. Content that has only just loaded waits for the sections
 * above it, which usually load at the same time.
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
  // The footer can be pressed, so it mustn't move while it is visible.
  const isFooterInViewport = (slotBounds[footerIndex - 1]?.bottom ?? 0) < bottom;
  const isFirstScreen = viewport.top <= viewport.bottom - viewport.top;
  // Whether the space of empty sections can be removed without moving a visible section. Sections of which
  // only the bottom edge is visible don't count. Below the first screen, placeholders don't count either: the
  // sections above them would move into view, and the footer would stay at the bottom of the screen.
  const isViewportBlank = !slots.some(
    ({ content, state }, index) =>
      content !== "empty" &&
      (state === "shown" || (state === "reserved" && isFirstScreen)) &&
      isOverlapping(index, viewport.top + scrollMargin, viewport.bottom),
  );
  const isAboveViewport = (index: number) => top > 0 && (slotBounds[index]?.bottom ?? 0) <= top;
  const shouldClose = (index: number) => slots[index]?.content === "empty" && slots[index].state !== "closed";
  const closingHeight = slots.reduce(
    (sum, { height }, index) => (shouldClose(index) ? sum + height : sum),
    0,
  );
  // Whether the page still fills the screen without the space of the empty sections. If it didn't, a phone
  // would scroll back to the new end of the page, and the visible content would move.
  const fillsScreen = (slotBounds.at(-1)?.bottom ?? 0) - closingHeight >= viewport.bottom;
  const canOpenOrClose = (index: number): boolean => {
    const bounds = slotBounds[index];
    if (isAboveViewport(index)) return isVisible && isAnchored && (fillsScreen || !shouldClose(index));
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
    if ((state === "closed") !== (content === "empty") && !canOpenOrClose(index)) {
      return state === "closed" ? "closed" : "reserved";
    }
    if (content === "empty") return "closed";
    if (!content) return "reserved";
    return content === "filled" || state === "shown" || areSlotsAboveLoaded(index) ? "shown" : "reserved";
  });
};
