/*
 * Checks both functions against the same users, so that the label list and the yes-or-no answer
 * can't drift apart.
 */
import { getMissingInfo, hasMissingInfo } from "./missingInfo";

const instructor = { id: 7, activities: [{ id: 1 }], bio: "Runs", urlSlug: "anna" };
/**
 * Names and photos are only missing if they are null or undefined, so the empty strings here count
 * as filled in.
 */
const complete = { firstname: "", instructor, lastname: "Lee", location: { id: 1 }, photo: "" };

test.each<[string, Parameters<typeof getMissingInfo>[0]["user"], string[]]>([
  ["an unknown user", null, []],
  [
    "an empty record",
    {},
    ["First Name", "Last Name", "Photo", "Bio", "My City", "Activities", "Profile Link"],
  ],
  ["a complete profile", complete, []],
  ["a profile with a blank bio", { ...complete, instructor: { ...instructor, bio: "  " } }, ["Bio"]],
])("finds the missing fields of %s", (_, user, labels) => {
  expect(Object.values(getMissingInfo({ user }))).toEqual(labels);
  // For the null user, `user && ...` is null, which is the result expected then.
  expect(hasMissingInfo({ user })).toBe(user && labels.length > 0);
});
