/*
 * Checks how a typed Instagram handle is displayed, which fields fail validation and what input is
 * built from the form.
 */
import {
  empty,
  formatInstagramHandle,
  getSuggestionInput,
  validateSuggestion,
} from "./SuggestInstructor.utils";

// Spaces and "!" are dropped, letters become lowercase and a single "@" stays in front. A lone "@"
// gives an empty string, so no bare sign is shown.
test.each([
  [" @Anna Lee!_1.x ", "@annalee_1.x"],
  ["@", ""],
  ["", ""],
])("the handle %j is shown as %j", (text, handle) => {
  expect(formatInstagramHandle(text)).toBe(handle);
});

test("names are required, and a phone number has to be valid if there is one", () => {
  const names = { firstName: "Anna", lastName: "Lee" };
  expect(Object.keys(validateSuggestion(empty))).toEqual(["firstName", "lastName"]);
  expect(Object.keys(validateSuggestion({ ...empty, ...names, phoneNumber: "12" }))).toEqual(["phoneNumber"]);
  expect(validateSuggestion({ ...empty, ...names, phoneNumber: "(202) 555-0143" })).toEqual({});
});

test("sends null for empty fields", () => {
  const names = { firstName: "Anna", lastName: "Lee" };
  // The handle is sent without its "@", unlike the displayed form.
  expect(getSuggestionInput({ ...empty, ...names, instagramHandle: "@anna" })).toEqual({
    additionalInformation: null,
    firstname: "Anna",
    instagramUsername: "anna",
    lastname: "Lee",
    phoneNumber: null,
  });
});
