import {
  formatMessageTime,
  getDuration,
  getRenewalText,
  getTimeRange,
  getUpcomingRange,
  isClassOver,
} from ".";

test.each([
  [0, 45, "0:45"],
  [0, 303, "5:03"],
  [0, 3909, "1:05:09"],
  [0, 90000, "25:00:00"],
  [5, 5, "0:00"],
  [0, null, null],
])("from %p to %p lasts %p", (startTime, endTime, text) => {
  expect(getDuration({ startTime, endTime })).toBe(text);
});

test("dates the end of a period", () => {
  const currentPeriodEndTime = new Date(2021, 2, 7, 12).getTime() / 1000;
  expect(getRenewalText({ cancelsAtPeriodEnd: null, currentPeriodEndTime })).toBe("Renews Mar 07, 2021");
  expect(getRenewalText({ cancelsAtPeriodEnd: true, currentPeriodEndTime: null })).toBe("Cancels");
});

test.each([
  [14, 0, "Today at 12:00am"],
  // The clocks go forward in the night to March 14, 2021.
  [13, 23, "Yesterday at 11:00pm"],
  [8, 11, "Mon at 11:00am"],
  [7, 15, "March 7, 21 at 3:00pm"],
  [15, 20, "Tomorrow at 8:00pm"],
  [20, 6, "Sat at 6:00am"],
  [21, 6, "March 21, 21 at 6:00am"],
])("on March 14 a message of March %p, %p hours, is dated %p", (day, hour, text) => {
  const getUnixTime = (...time: [number, number]) => new Date(2021, 2, ...time).getTime() / 1000;
  expect(formatMessageTime(getUnixTime(day, hour), getUnixTime(14, 0))).toBe(text);
});

test("windows of time leave out what is over, and the next day's midnight", () => {
  const getUnixTime = (hours: number, minutes = 0) => new Date(2021, 2, 14, hours, minutes).getTime() / 1000;
  jest.useFakeTimers({ now: new Date(2021, 2, 14, 5, 30, 20) });
  const day = getUnixTime(0);
  expect(getTimeRange({ day, isTimeOn: false, timeRange: [6, 9] })).toEqual({
    start: getUnixTime(5, 30),
    end: getUnixTime(24) - 1,
  });
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6, 24] }).end).toBe(getUnixTime(24) - 1);
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6, 9] })).toEqual({
    start: getUnixTime(6),
    end: getUnixTime(9),
  });
  expect(getTimeRange({ day, isTimeOn: true, timeRange: [6] })).toEqual({
    start: getUnixTime(6),
    end: getUnixTime(6, 59),
  });
  jest.useRealTimers();
});

test("coming days end with the last of them, by the clock", () => {
  // The clocks go forward in the night to March 14, 2021.
  const getUnixTime = (...time: [number, number, number]) => new Date(2021, 2, ...time).getTime() / 1000;
  const { end, start } = getUpcomingRange({ days: 7, hoursAgo: 3, now: getUnixTime(8, 1, 0) });
  expect([start, end]).toEqual([getUnixTime(7, 22, 0), getUnixTime(16, 0, 0) - 1]);
});

test.each<[boolean, string, Partial<Parameters<typeof isClassOver>[0]>]>([
  [false, "a class before its planned end", { endTime: 1001, status: "DURING" }],
  [true, "one after it", { endTime: 1000, status: "DURING" }],
  [true, "a video that is still processed", { endTime: null, status: "AFTER" }],
  [false, "a stream that runs over", { endTime: 100, liveStreamStartTime: 50, status: "AFTER" }],
  [true, "one of yesterday without an end", { liveStreamStartTime: -86_400, status: "AFTER" }],
  [
    true,
    "one that has ended early",
    { endTime: 2000, liveStreamEndTime: 900, liveStreamStartTime: 50, status: "DURING" },
  ],
])("it is %s that %s is over", (isOver, _, state) => {
  expect(isClassOver({ liveStreamEndTime: null, liveStreamStartTime: null, ...state }, 1000)).toBe(isOver);
});
