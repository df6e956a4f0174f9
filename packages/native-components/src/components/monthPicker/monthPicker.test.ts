/*
 * Checks which months are offered and when a selected date gives way to the current month. Dates
 * are parsed and formatted in local time.
 */
import dayjs from "dayjs";
import { getSelectableMonths, getValidSelectedDate } from "./MonthPicker.utils";

const getUnixTime = (date: string) => dayjs(date).unix();

// In June 2021 the minimum leaves five of the twelve months. The second date ends a month of 31
// days, which mustn't make a shorter month drop out.
test.each([
  ["2021-06-15T10:00", ["Feb", "Mar", "Apr", "May", "Jun"]],
  ["2024-03-31T23:59", ["Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec", "Jan", "Feb", "Mar"]],
])("on %s, the picker offers the last twelve months, but none before `minimumDate`", (today, names) => {
  const months = getSelectableMonths({ minimumDate: getUnixTime("2021-02-01"), today: getUnixTime(today) });
  expect(months.map((month) => dayjs.unix(month).format("MMM"))).toEqual(names);
  expect(months.every((month) => month === dayjs.unix(month).startOf("month").unix())).toBe(true);
});

test("an invalid date, or one out of the API's range, selects the current month", () => {
  const today = getUnixTime("2024-03-06");
  const current = getUnixTime("2024-03-01");
  const chosen = getUnixTime("2023-11-20T12:00");
  // The whole month has to be in range: `2 ** 31 - 1` falls on January 19, 2038, and is turned
  // down.
  expect(
    [chosen, undefined, Number.NaN, 2 ** 31 - 1, -1e12, 1e20].map((date) =>
      getValidSelectedDate(date, today),
    ),
  ).toEqual([chosen, current, current, current, current, current]);
});
