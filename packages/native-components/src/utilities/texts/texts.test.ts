import { getUnsentText } from ".";

test.each([
  ["Hi", ""],
  ["Hi there", " there"],
  ["Bye", "Bye"],
])("once 'Hi' is sent, of %j stays %j", (typed, rest) => expect(getUnsentText(typed, "Hi")).toBe(rest));
