import dayjs from "dayjs";
import { getScheduledClassesInput, getSections } from "./ScheduledClasses.utils";

const getUnixTime = (text: string) => dayjs(text).unix();

test("groups classes by day in the server's order, and keeps the same weekday of two weeks apart", () => {
  const times = [
    "2026-03-04T23:30",
    "2026-03-05T10:15",
    "2026-03-05T19:00",
    "2026-03-06T07:00",
    "2026-03-11T07:00",
    "2026-03-12T07:00",
    "2026-03-19T07:00",
    "2026-03-05T20:00",
  ];
  const classes = times.map((text) => ({ startTime: getUnixTime(text) }));
  expect(
    getSections(classes, getUnixTime("2026-03-05")).map(({ data, title }) => [title, data.length]),
  ).toEqual([
    ["Wednesday, Mar 4th", 1],
    ["Today", 2],
    ["Tomorrow", 1],
    ["Wednesday", 1],
    ["Thursday, Mar 12th", 1],
    ["Thursday, Mar 19th", 1],
    ["Today", 1],
  ]);
});

test("queries classes that may still be in progress, and those that are booked months ahead", () => {
  const input = getScheduledClassesInput({
    latitude: null,
    longitude: null,
    now: getUnixTime("2026-03-05T10:05"),
  });
  const { end = 0, start } = input.startTimeRange ?? {};
  expect(start).toBe(getUnixTime("2026-03-04T22:00"));
  expect(end).toBeGreaterThan(getUnixTime("2026-09-05"));
});
