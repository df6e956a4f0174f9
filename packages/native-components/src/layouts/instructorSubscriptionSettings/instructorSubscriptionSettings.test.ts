/*
 * Checks that a price parses to the same dollars whether it comes raw or has first gone through
 * `sanitizeAmount`.
 */
import { parseDollars, sanitizeAmount } from "../../utilities/prices";

// `9.999` rounds up to 10 and `4.994` down to 4.99, a comma counts as the decimal separator, and
// text without digits gives 0.
test.each([
  ["$9.99", 9.99],
  ["9.999", 10],
  ["4.994", 4.99],
  ["12.50", 12.5],
  ["12,50", 12.5],
  ["---", 0],
  [".", 0],
])("parses the price %s as %d dollars, whether it was saved or typed", (text, dollars) => {
  expect([parseDollars(text), parseDollars(sanitizeAmount(text))]).toEqual([dollars, dollars]);
});
