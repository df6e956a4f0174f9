import { parseHours, validateNoRefundHours } from "./ClassSettings.utils";

test.each([
  ["", null, "Hours is required"],
  ["0", null, "Hours is required"],
  ["-5", -5, "Hours must be positive"],
  ["1", 1, null],
  ["240", 240, null],
  ["241", 241, "Hours must be less than 10 days"],
])("the text %j is read as %s hours, and its error is %j", (text, hours, error) => {
  expect(parseHours(text)).toBe(hours);
  expect(validateNoRefundHours(hours)).toBe(error);
});
