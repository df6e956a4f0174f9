/*
 * Checks the text for the visits that a member has left.
 */
import { getVisitsText } from "./KeyInfo.utils";

// Only -1 means unlimited. Other negative numbers read as 0, and null gives no text.
test.each([
  [4, "4 monthly visits remaining here"],
  [0, "0 monthly visits remaining here"],
  [-1, "Unlimited"],
  [-3, "0 monthly visits remaining here"],
  [null, null],
])("with %j visits left it reads %j", (remainingVisits, text) => {
  expect(getVisitsText({ remainingVisits })).toBe(text);
});
