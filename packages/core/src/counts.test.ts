import { formatCount, shortNumber } from "./counts";

test.each([
  [null, "0"],
  [5, "5"],
  [999, "999"],
  [1000, "1K"],
  [1049, "1K"],
  [1100, "1.1K"],
  [12345, "12.3K"],
  [100000, "100K"],
  [999960, "1M"],
  [2000000, "2M"],
])("formats %p as %s", (value, text) => {
  expect(shortNumber(value)).toBe(text);
});

test.each([
  [null, "0 Friends"],
  [1, "1 Friend"],
  [2, "2 Friends"],
])("formats a count of %p as %s", (count, text) => {
  expect(formatCount(count, "Friend")).toBe(text);
});
