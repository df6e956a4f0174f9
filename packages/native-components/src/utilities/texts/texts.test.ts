import { getUnsentText } from ".";

test.each([
  ["Hi", ""],
  ["Hi there", " there"],
  ["Bye", "Bye"],
])("after 'Hi' was sent, the field changes from %j to %j", (typed, rest) =>
  expect(getUnsentText(typed, "Hi")).toBe(rest),
);
