import dayjs from "dayjs";
import type { ClassInstanceCardClass } from "../../components/classInstanceCard";
import { getScheduleRange, getSections } from "./InstructorSchedule.utils";

/** A Wednesday. */
const today = dayjs("2024-03-06").unix();

const createClass = (start: string, changes: Partial<ClassInstanceCardClass> = {}) =>
  ({
    isCancelled: false,
    name: start,
    startTime: dayjs(start).unix(),
    ...changes,
  }) as ClassInstanceCardClass;

test("groups classes by week, starting on Sunday, without cancelled ones", () => {
  const sections = getSections(
    [
      createClass("2024-04-02T10:00"),
      createClass("2024-03-10T00:00"),
      createClass("2024-03-09T23:59:59"),
      createClass("2024-03-07T08:00", { isCancelled: true }),
      createClass("2024-03-05T23:30"),
      createClass("2024-03-20T10:00"),
    ],
    today,
  );
  expect(sections.map(({ data, title }) => [title, ...data.map(({ name }) => name)])).toEqual([
    ["This week", "2024-03-05T23:30", "2024-03-09T23:59:59"],
    ["Next week", "2024-03-10T00:00"],
    ["Sunday, Mar 17th - Saturday, Mar 23rd", "2024-03-20T10:00"],
    ["Sunday, Mar 31st - Saturday, Apr 6th", "2024-04-02T10:00"],
  ]);
});

test.each([
  ["2027-03-06", "2037-03-06"],
  // The schedule normally covers ten years. This one is shorter, because the API doesn't support later times.
  ["2028-03-06", "2038-01-19T03:14:07Z"],
])("the schedule of %s extends to %s", (start, end) => {
  expect(getScheduleRange(dayjs(start).unix()).end).toBe(dayjs(end).unix());
});
