import { isNewInstructor } from "./RatingText.utils";

const getMidnight = (month: number, day: number) => new Date(2026, month - 1, day).getTime() / 1000;

test.each([
  ["31 May", getMidnight(5, 31), getMidnight(3, 31)],
  ["30 April, as February has no 30th", getMidnight(4, 30), getMidnight(2, 28)],
])("an instructor is new for two months: on %s", (_, today, twoMonthsAgo) => {
  jest.useFakeTimers({ now: (today + 50_000) * 1000 });
  expect(isNewInstructor(twoMonthsAgo)).toBe(false);
  expect(isNewInstructor(twoMonthsAgo + 1)).toBe(true);
  expect(isNewInstructor(null)).toBe(false);
});
