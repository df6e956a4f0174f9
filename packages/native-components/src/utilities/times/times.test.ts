/*
 * Checks the time helpers at their edges: missing values, midnight, days on which the clocks
 * change, and the exact second at which a class ends. Expected times are built with the local
 * `Date` constructor, because the helpers also work in the local time zone.
 */
import {
  formatMessageTime,
  getDuration,
  getRenewalText,
  getTimeRange,
  getUpcomingRange,
  isClassOver,
} from ".";

// Hours aren't turned into days, so 90000 seconds stay "25:00:00". Equal times give a length of
// zero, not null.
test.each([
  [0, 45, "0:45"],
  [0, 303, "5:03"],
  [0, 3909, "1:05:09"],
  [0, 90000, "25:00:00"],
  [5, 5, "0:00"],
  [0, null, null],
])("formats the duration from %p to %p as %p", (startTime, endTime, text) => {
  expect(getDuration({ startTime, endTime })).toBe(text);
});

test("says when a subscription renews or ends, without a date if it is unknown", () => {
  // Months count from zero in `Date`, so 2 is March.
  const currentPeriodEndTime = new Date(2021, 2, 7, 12).getTime() / 1000;
  expect(getRenewalText({ cancelsAtPeriodEnd: null, currentPeriodEndTime })).toBe("Renews Mar 07, 2021");
  expect(getRenewalText({ cancelsAtPeriodEnd: true, currentPeriodEndTime: null })).toBe("Cancels");
});

// The weekday is used up to six days away in both directions. March 8 and 20 are the last such
// days, and March 7 and 21 already get a full date.
test.each([
  [14, 0, "Today at 12:00am"],
  // On March 14, 2021, the clocks go forward one hour at night.
  [13, 23, "Yesterday at 11:00pm"],
  [8, 11, "Mon at 11:00am"],
  [7, 15, "March 7, 21 at 3:00pm"],
  [15, 20, "Tomorrow at 8:00pm"],
  [20, 6, "Sat at 6:00am"],
  [21, 6, "March 21, 21 at 6:00am"],
])("on March 14, a message from March %p at %p:00 is dated %p", (day, hour, text) => {
  const getUnixTime = (...time: [number, number]) => new Date(2021, 2, ...time).getTime() / 1000;
  expect(formatMessageTime(getUnixTime(day, hour), getUnixTime(14, 0))).toBe(text);
});

test("time ranges exclude the past and the next day's midnight", () => {
  const getUnixTime = (hours: number, minutes = 0) => new Date(2021, 2, 14, hours, minutes).getTime() / 1000;
  // `now` defaults to the start of the minute, so the range of the whole day starts at 5:30:00,
  // not at midnight or 5:30:20.
  jest.useFakeTimers({ now: new Date(2021, 2, 14, 5, 30, 20) });
  const day = getUnixTime(0);
  expect(getTimeRange({ day, isTimeOn: false, timeRange: [6, 9] })).toEqual({
    start: getUnixTime(5, 30),
    end: getUnixTime(24) - 1,
  });
  // Hour 24 is the next midnight, so the end is cut to one second before it.
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6, 24] }).end).toBe(getUnixTime(24) - 1);
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6, 9] })).toEqual({
    start: getUnixTime(6),
    end: getUnixTime(9),
  });
  // A single hour covers its starts up to minute 59.
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6] })).toEqual({
    start: getUnixTime(6),
    end: getUnixTime(6, 59),
  });
  jest.useRealTimers();
});

test("the upcoming range includes the whole last day, even if the clocks change before", () => {
  // On March 14, 2021, the clocks go forward one hour at night.
  const getUnixTime = (...time: [number, number, number]) => new Date(2021, 2, ...time).getTime() / 1000;
  // Three hours before 1:00 on March 8 is 22:00 on March 7. Seven days later is March 15, whose
  // last second comes right before March 16.
  const { end, start } = getUpcomingRange({ days: 7, hoursAgo: 3, now: getUnixTime(8, 1, 0) });
  expect([start, end]).toEqual([getUnixTime(7, 22, 0), getUnixTime(16, 0, 0) - 1]);
});

// With `now` at 1000, an end at 1000 is over and one at 1001 isn't. The stream from yesterday is
// over because -86400 plus 12 hours is still below 1000.
test.each<[boolean, string, Partial<Parameters<typeof isClassOver>[0]>]>([
  [false, "a class before its planned end", { endTime: 1001, status: "DURING" }],
  [true, "a class after its planned end", { endTime: 1000, status: "DURING" }],
  [true, "a video that is still being processed", { endTime: null, status: "AFTER" }],
  [
    false,
    "a live stream that runs longer than planned",
    { endTime: 100, liveStreamStartTime: 50, status: "AFTER" },
  ],
  [
    true,
    "a live stream from yesterday without an end time",
    { liveStreamStartTime: -86_400, status: "AFTER" },
  ],
  [
    true,
    "a live stream that has ended early",
    { endTime: 2000, liveStreamEndTime: 900, liveStreamStartTime: 50, status: "DURING" },
  ],
])("isClassOver is %s for %s", (isOver, _, state) => {
  // The nulls come before the spread, so a case only lists the fields that matter to it.
  expect(isClassOver({ liveStreamEndTime: null, liveStreamStartTime: null, ...state }, 1000)).toBe(isOver);
});
