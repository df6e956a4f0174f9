import { getClassesOfDay } from "./VenueSchedule.utils";

test("a class at midnight belongs to the day that begins, also when the clocks change", () => {
  // Clocks are put forward in the night to March 14, 2021, and that day has 23 hours.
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
