import {
  empty,
  getSuggestionInput,
  sanitizeInstagramHandle,
  validateSuggestion,
} from "./SuggestInstructor.utils";

test.each([
  [" @Anna Lee!_1.x ", "@annalee_1.x"],
  ["@", ""],
  ["", ""],
])("the handle %j shows as %j", (text, handle) => {
  expect(sanitizeInstagramHandle(text)).toBe(handle);
});

test("names are needed, a phone number only has to be valid", () => {
  const names = { firstName: " ", lastName: "Lee" };
  expect(Object.keys(validateSuggestion(empty))).toEqual(["firstName", "lastName"]);
  expect(Object.keys(validateSuggestion({ ...empty, ...names, phoneNumber: "12" }))).toEqual(["phoneNumber"]);
  expect(validateSuggestion({ ...empty, ...names, phoneNumber: "(202) 555-0143" })).toEqual({});
});

test("what wasn't filled in goes out as nothing", () => {
  const names = { firstName: "Anna", lastName: "Lee" };
  expect(getSuggestionInput({ ...empty, ...names, instagramHandle: "@anna" })).toEqual({
    additionalInformation: null,
    firstname: "Anna",
    instagramUsername: "anna",
    lastname: "Lee",
    phoneNumber: null,
  });
});
