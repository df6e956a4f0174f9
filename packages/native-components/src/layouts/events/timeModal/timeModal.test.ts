/*
 * Tests how touches on the time bar change the range, without rendering the bar.
 */
import type { Hours } from "../hours";
import { getHourAtBarPosition, getNearerRangeEnd, moveRangeEnd } from "./TimeModal.utils";

/**
 * Imitates a drag as the form handles it: the first position picks the end, and all positions then
 * move that end.
 */
const drag = (hours: Hours, ...positions: number[]) => {
  const end = getNearerRangeEnd(getHourAtBarPosition(positions[0] ?? 0), hours);
  return positions.reduce(
    (current, position) => moveRangeEnd(current, end, getHourAtBarPosition(position)),
    hours,
  );
};

// In the last case, the positions give the hours 8, 9, 10 and 15. The start stops at 9, since 10
// and 15 aren't before the end.
test.each<[string, Hours, number[], Hours]>([
  ["dragging moves the nearer end", {}, [1.5], { startTime: 7 }],
  [
    "dragging moves the start if both ends are equally near",
    { endTime: 10, startTime: 8 },
    [3.5],
    { endTime: 10, startTime: 9 },
  ],
  ["dragging beyond the bar selects the end of the day", { endTime: 19 }, [12.5, 20], { endTime: 24 }],
  [
    "the two ends can't pass each other",
    { endTime: 10, startTime: 8 },
    [2.5, 3.5, 4.5, 9],
    { endTime: 10, startTime: 9 },
  ],
])("%s", (_, hours, positions, expected) => {
  expect(drag(hours, ...positions)).toEqual(expected);
});
