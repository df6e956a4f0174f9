/*
 * Checks where the period for new instructors ends, using month ends of different lengths.
 */
import { isNewInstructor } from "./RatingText.utils";

const getMidnight = (month: number, day: number) => new Date(2026, month - 1, day).getTime() / 1000;

test.each([
  ["on 31 May, two months after 31 March", getMidnight(5, 31), getMidnight(3, 31)],
  ["on 30 April, two months after 28 February", getMidnight(4, 30), getMidnight(2, 28)],
])("an instructor counts as new for two months after the approval: %s", (_, today, twoMonthsAgo) => {
  // Almost 14 hours past midnight, to show that the time of day doesn't shift the limit.
  jest.useFakeTimers({ now: (today + 50_000) * 1000 });
  // The limit itself is already too old; one second later is new.
  expect(isNewInstructor(twoMonthsAgo)).toBe(false);
  expect(isNewInstructor(twoMonthsAgo + 1)).toBe(true);
  expect(isNewInstructor(null)).toBe(false);
});
