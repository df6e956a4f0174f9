import { getCityDistanceText, getRemainingVisitsText, sortByDistance } from ".";

test.each([
  [{ city: "Washington", distance: 0, state: "DC" }, "Washington, DC • 0 Miles"],
  [{ city: "Washington", distance: null, state: "DC" }, "Washington, DC"],
  [{ city: null, distance: 1.2, state: "DC" }, "DC • 1.2 Miles"],
  [{ city: null, distance: null, state: null }, ""],
])("shows only the known parts of %j", (location, text) => {
  expect(getCityDistanceText(location)).toBe(text);
});

test.each([
  [4, "4 visits remaining"],
  [0, "0 visits remaining"],
  [-1, "Unlimited"],
  [-3, "0 visits remaining"],
  [null, null],
])("shows %j remaining visits as %j", (remainingVisits, text) => {
  expect(getRemainingVisitsText(remainingVisits, "visits remaining")).toBe(text);
});

test("sorts the nearest places first, and places at an unknown distance last", () => {
  const sorted = sortByDistance([null, 2, 0, null, 0.4].map((distance) => ({ distance })));
  expect(sorted.map(({ distance }) => distance)).toEqual([0, 0.4, 2, null, null]);
});
