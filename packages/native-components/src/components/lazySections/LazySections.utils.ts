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
  readonly place: SlotState;
};

type Viewport = {
  readonly bottom: number;
  readonly top: number;
  /** Whether what is in sight stays there when the height of something above it changes. */
  readonly isAnchored: boolean;
  /** False while something else covers the page. */
  readonly isSeen: boolean;
  /** How far someone may scroll until a change is on screen: what is as near counts as in sight, too. */
  readonly slack: number;
};

/** From where to where each row reaches. */
const getSlotBounds = (rows: readonly SlotLayout[]) => {
  let end = 0;
  return rows.map(({ height, place }) => {
    const top = end;
    if (place !== "closed") end += height;
    return { bottom: end, top };
  });
};

/** How many rows lie above the given line. */
export const countSlotsAbove = (rows: readonly SlotLayout[], line: number): number =>
  getSlotBounds(rows).filter(({ top }) => top < line).length;

/**
 * How many rows stand above the end of the page. Once all are known, it follows the last that has something to show: places
 * that can't close yet then lie below it, where nobody misses anything.
 */
export const countSlotsBeforeFooter = (contents: readonly (ContentState | undefined)[]): number =>
  contents.every(Boolean) ? contents.findLastIndex((content) => content !== "empty") + 1 : contents.length;

/**
 * The places that the rows take next. A place opens and closes only where nobody sees anything move that could be
 * pressed. An answer that has just come waits for those above it, which mostly come at the same moment.
 */
export const getNextSlotStates = (
  rows: readonly SlotLayout[],
  { isAnchored, isSeen, slack, ...screen }: Viewport,
): SlotState[] => {
  const spans = getSlotBounds(rows);
  const bottom = screen.bottom + slack;
  const top = screen.top - slack;
  const isWithin = (index: number, from: number, to: number) => {
    const span = spans[index];
    return span !== undefined && span.top < to && span.bottom > from;
  };
  const isInSight = (index: number) => isWithin(index, top, bottom);
  const end = countSlotsBeforeFooter(rows.map(({ content }) => content));
  // What stands there can be pressed too.
  const isEndInSight = (spans[end - 1]?.bottom ?? 0) < bottom;
  const isFirstScreen = screen.top <= screen.bottom - screen.top;
  // The lower edge of a row makes no screen full. Further down placeholders don't, either: what lies above fills it from the
  // top, and the end stays at its foot.
  const isBlank = !rows.some(
    ({ content, place }, index) =>
      content !== "empty" &&
      (place === "shown" || (place === "reserved" && isFirstScreen)) &&
      isWithin(index, screen.top + slack, screen.bottom),
  );
  const isAbove = (index: number) => top > 0 && (spans[index]?.bottom ?? 0) <= top;
  const isClosing = (index: number) => rows[index]?.content === "empty" && rows[index].place !== "closed";
  const lostHeight = rows.reduce((sum, { height }, index) => (isClosing(index) ? sum + height : sum), 0);
  // A phone pulls a page that has become too short for its place back to the end, before it keeps what is in sight.
  const fillsScreen = (spans.at(-1)?.bottom ?? 0) - lostHeight >= screen.bottom;
  const canMove = (index: number): boolean => {
    const span = spans[index];
    if (isAbove(index)) return isSeen && isAnchored && (fillsScreen || !isClosing(index));
    if (!isSeen || (span && span.top >= bottom)) return true;
    if (isBlank && rows[index]?.place !== "closed") return true;
    return (
      !isEndInSight && !rows.some(({ place }, row) => row > index && place === "shown" && isInSight(row))
    );
  };
  const hasTurn = (index: number): boolean =>
    !rows.some(({ content }, row) => row < index && !content && isInSight(row));

  return rows.map(({ content, place }, index) => {
    if ((place === "closed") !== (content === "empty") && !canMove(index)) {
      return place === "closed" ? "closed" : "reserved";
    }
    if (content === "empty") return "closed";
    if (!content) return "reserved";
    return content === "filled" || place === "shown" || hasTurn(index) ? "shown" : "reserved";
  });
};
