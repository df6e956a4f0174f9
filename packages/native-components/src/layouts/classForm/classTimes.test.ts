import dayjs from "dayjs";
import {
  formatRepeatRule,
  getDateFields,
  getStartAtTime,
  getStartOnDate,
  getTimeFields,
} from "./ClassTimes.utils";

const start = dayjs("2026-03-05T18:30:20");
const formatTime = (seconds: number | null) => seconds && dayjs.unix(seconds).format("YYYY-MM-DD HH:mm:ss");

test.each([
  [{}, "2026-03-05 18:30:20"],
  [{ month: "4" }, "2026-04-05 18:30:20"],
  [{ day: "29", month: "2", year: "2028" }, "2028-02-29 18:30:20"],
  [{ day: "31", month: "4" }, null],
  [{ month: "13" }, null],
  [{ month: "" }, null],
  [{ day: "0" }, null],
  [{ year: "26" }, null],
  [{ year: "0206" }, null],
])("the start on the date %j is %s", (changes, expected) => {
  expect(formatTime(getStartOnDate(start.unix(), { ...getDateFields(start.unix()), ...changes }))).toBe(
    expected,
  );
});

test.each([
  [{}, "2026-03-05 18:30:20"],
  [{ isAm: true }, "2026-03-05 06:30:20"],
  [{ hours: "12", isAm: true, minutes: "5" }, "2026-03-05 00:05:20"],
  [{ hours: "12" }, "2026-03-05 12:30:20"],
  [{ hours: "18" }, null],
  [{ hours: "0" }, null],
  [{ minutes: "" }, null],
  [{ minutes: "60" }, null],
])("the start at the time %j is %s", (changes, expected) => {
  expect(formatTime(getStartAtTime(start.unix(), { ...getTimeFields(start.unix()), ...changes }))).toBe(
    expected,
  );
});

test.each([
  ["18:30", "Wednesday at 6:30 pm"],
  ["00:00", "Wednesday at 12:00 am"],
  ["12:00", "Wednesday at 12:00 pm"],
])("a repeat rule at %s is shown as %j", (time, text) => {
  expect(formatRepeatRule({ day: "WEDNESDAY", time })).toBe(text);
});
