import { getStartTimeText } from "./LiveStream.utils";

const getUnixTime = (day: number, hours: number, minutes = 0) =>
  new Date(2026, 5, day, hours, minutes).getTime() / 1000;

test.each([
  [getUnixTime(4, 18), "Jun 4 at 6:00pm"],
  [getUnixTime(5, 0), "Fri at 12:00am"],
  [getUnixTime(10, 23, 59), "Wed at 11:59pm"],
  [getUnixTime(11, 0), "Today at 12:00am"],
  [getUnixTime(12, 0, 30), "Tomorrow at 12:30am"],
  [getUnixTime(17, 23), "Wed at 11:00pm"],
  [getUnixTime(18, 0), "Jun 18 at 12:00am"],
  [null, ""],
])("just before midnight on 11 June, the time %p is shown as %p", (startTime, text) => {
  jest.useFakeTimers({ now: getUnixTime(11, 23, 59) * 1000 });
  expect(getStartTimeText(startTime)).toBe(text);
});
