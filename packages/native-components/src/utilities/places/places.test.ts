import { getTownText } from ".";

test.each([
  [{ city: "Washington", distance: 0, state: "DC" }, "Washington, DC • 0 Miles"],
  [{ city: "Washington", distance: null, state: "DC" }, "Washington, DC"],
  [{ city: null, distance: 1.2, state: "DC" }, "DC • 1.2 Miles"],
  [{ city: null, distance: null, state: null }, ""],
])("shows only what is known of %j", (town, text) => {
  expect(getTownText(town)).toBe(text);
});
