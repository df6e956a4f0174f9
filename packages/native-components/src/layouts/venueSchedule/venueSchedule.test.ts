import { getClassesOfDay } from "./VenueSchedule.utils";

test("a class at midnight belongs to the day that begins then, even if the clocks change", () => {
  // March 14, 2021 has only 23 hours, because daylight saving time begins that night.
  const getUnixTime = (day: number, hour: number) => new Date(2021, 2, day, hour).getTime() / 1000;
  const classes = [
    getUnixTime(13, 23),
    getUnixTime(14, 0),
    getUnixTime(14, 23),
    getUnixTime(15, 0),
    null,
  ].map((startTime) => ({ startTime }));
  expect(getClassesOfDay(classes, getUnixTime(14, 0))).toEqual(classes.slice(1, 3));
});
