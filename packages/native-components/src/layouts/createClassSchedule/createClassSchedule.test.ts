/*
 * Checks how the class form's texts and choices turn into the input that is sent, and which start
 * time and duration the form begins with. Most tests pass raw parameters through `parseChoices`
 * and hand the result, with the typed texts, to `getClassInput` or `getMissingFieldAlert`. The
 * time tests freeze the clock first, because their expected results depend on the current moment.
 * Dates are written without a time zone, so dayjs reads both the input and the expected value as
 * local time.
 */
import dayjs from "dayjs";
import * as platform from "../../utilities/platform";
import { sanitizeAmount } from "../../utilities/prices";
import {
  EMPTY_FORM_TEXTS,
  formatTypedPrice,
  getClassInput,
  getInitialSchedule,
  getMissingFieldAlert,
  parseChoices,
} from "./CreateClassSchedule.utils";

const inPerson = { format: "IN_PERSON", startTime: 1_800_000_000 };

// Separators are read by position. In "1.2.3" only the last dot marks the decimals, which gives
// 12.30 and 1230 cents. The comma in "19,99" does the same, but the commas in "1,234,567" separate
// groups of three digits.
test.each([
  ["$ 12.50", "12.50", "12.50", 1250],
  ["1.2.3", "1.2.3", "12.30", 1230],
  ["19.99", "19.99", "19.99", 1999],
  ["1234.5", "1234.5", "1,234.50", 123_450],
  ["19,99", "19,99", "19.99", 1999],
  ["1,234,567", "1,234,567", "1,234,567.00", 123_456_700],
  ["1,234.5", "1,234.5", "1,234.50", 123_450],
  // The final "." is a typing mistake. The field keeps it, but the price ignores it.
  ["3,50.", "3,50.", "3.50", 350],
  [".", ".", "", null],
  ["", "", "", null],
])("the price %j is kept as %j, formatted as %j and sent as %s", (typed, sanitized, formatted, cents) => {
  const price = sanitizeAmount(typed);
  expect(price).toBe(sanitized);
  expect(formatTypedPrice(price)).toBe(formatted);
  // The typed text and its formatted version must give the same cents, so that formatting the
  // field can't change the price. For example, "1.2.3" and "12.30" both give 1230.
  for (const text of [price, formatted]) {
    const values = { ...EMPTY_FORM_TEXTS, price: text };
    expect(getClassInput(parseChoices(inPerson), values, 1).dropInPrice).toBe(cents);
  }
});

// The first three rows fix the order of the checks. With 0.99, the place and the template are
// missing too, but the price is reported. Each following row repairs one problem and so reaches
// the next check.
test.each([
  ["the price first", inPerson, "0.99", false, "$1.00 Minimum"],
  ["the place next", inPerson, "1.00", false, "Please enter a location for your class before continuing"],
  ["the template last", { ...inPerson, googlePlaceId: "park" }, "1", false, "Please choose a class"],
  ["the repeat rules of a series", { isRecurring: true }, "", true, "Please select at least 1 repeat rule"],
  ["nothing more for a single online class", {}, "", true, undefined],
])("asks for %s", (_, params, price, hasTemplate, text) => {
  const alertTexts = getMissingFieldAlert(parseChoices(params), { hasTemplate, price });
  // Comparing only the values keeps the test independent of the alert's property names. If no text
  // is expected, the alert must be missing or have no values.
  expect(Object.values(alertTexts ?? {})).toEqual(text ? expect.arrayContaining([text]) : []);
});

// The clock stands at noon on Thursday, March 5. The 09:00 rule has therefore passed, while the
// 15:00 rule is still ahead and becomes the start of today's series.
test.each([
  ["a series at midnight of its first day", ["09:00"], "2026-03-06T18:30:20", "2026-03-06T00:00:00"],
  ["a series of today at its next rule", ["09:00", "15:00"], "2026-03-05T18:30:20", "2026-03-05T15:00:00"],
  ["a series with no rule left, at the form's time", ["09:00"], "2026-03-05T18:30:20", "2026-03-05T18:30:20"],
  ["a single class at the form's time", [], "2026-03-06T18:30:20", "2026-03-06T18:30:20"],
])("starts %s", (_, times, chosen, sent) => {
  jest.useFakeTimers({ now: dayjs("2026-03-05T12:00").valueOf() });
  const repeatRules = times.map((time) => ({ day: "THURSDAY", time }) as const);
  const isRecurring = times.length > 0;
  const choices = parseChoices({ isRecurring, repeatRules, startTime: dayjs(chosen).unix() });
  expect(getClassInput(choices, EMPTY_FORM_TEXTS, 1).startTime).toBe(dayjs(sent).unix());
});

test("an online class is sent without the values that only in-person classes have", () => {
  const before = { ...inPerson, capacity: 8, duration: "", googlePlaceId: "park", hasLimitedCapacity: true };
  const typed = { ...EMPTY_FORM_TEXTS, directions: "Second door", price: "20.00" };
  const untouched = getClassInput(
    parseChoices({ ...inPerson, duration: "", format: null }),
    EMPTY_FORM_TEXTS,
    1,
  );
  expect(getClassInput(parseChoices({ ...before, format: "LIVE_STREAM" }), typed, 1)).toEqual(untouched);
  // The same values must be sent for an in-person class. Without this check, the comparison above
  // would also pass if they were dropped for every format.
  expect(getClassInput(parseChoices(before), typed, 1)).toMatchObject({
    capacity: 8,
    directions: "Second door",
    dropInPrice: 2000,
    duration: null,
    googlePlaceId: "park",
    hasLimitedCapacity: true,
  });
});

const now = dayjs("2026-03-07T12:00").unix();
const inTwoYears = dayjs("2028-03-07T18:00").unix();
/**
 * Noon of the next day isn't always 24 hours away. Where clocks go forward on March 8, 2026, as in
 * most of the United States, adding 86,400 seconds would give 13:00.
 */
const tomorrow = { duration: 60, startTime: dayjs("2026-03-08T12:00").unix() };

// A bad duration is replaced alone, but a bad start discards both values, so 45 minutes become 60.
// The limit of 12 hours is 720 minutes, which makes 721 the first invalid duration. The latest
// accepted start is six hours past exactly two years from `now`.
test.each([
  ["a future start", { duration: 45, startTime: now + 60 }, { duration: 45, startTime: now + 60 }],
  ["no duration", { startTime: now + 60 }, { duration: 60, startTime: now + 60 }],
  ["a negative duration", { duration: -5, startTime: now + 60 }, { duration: 60, startTime: now + 60 }],
  ["a duration over 12 hours", { duration: 721, startTime: now + 60 }, { duration: 60, startTime: now + 60 }],
  ["a start in two years", { duration: 45, startTime: inTwoYears }, { duration: 45, startTime: inTwoYears }],
  ["a start one day later", { duration: 45, startTime: inTwoYears + 86_400 }, tomorrow],
  ["a past start", { duration: 45, startTime: now - 60 }, tomorrow],
  ["a start in milliseconds", { duration: 45, startTime: now * 1000 }, tomorrow],
  ["no parameters", undefined, tomorrow],
])("in a browser, a URL with %s leads to a valid schedule; a phone ignores it", (_, params, times) => {
  jest.useFakeTimers({ now: now * 1000 });
  const isWebMock = jest.replaceProperty(platform, "isWeb", true);
  expect(getInitialSchedule(params)).toEqual(times);
  // The second call relies on the original `isWeb`, so it has to come after the restore.
  isWebMock.restore();
  expect(getInitialSchedule(params)).toEqual(tomorrow);
});
