/*
 * Checks the sentence for zero to three mutual friends, taking that many people from the front of
 * a fixed list.
 */
import { getFriendsWithText } from "./MutualFriendsBar";

/**
 * Ann has to stay first, because the expected texts name her.
 */
const people = [
  { firstname: "Ann", lastname: "Lee" },
  { firstname: "Ben", lastname: null },
  { firstname: "Cleo", lastname: null },
];

test.each([
  [0, ""],
  [1, "Friends with Ann Lee"],
  [2, "Friends with Ann Lee and 1 other mutual friend"],
  [3, "Friends with Ann Lee and 2 other mutual friends"],
])("the text for a count of %i mutual friends is %j", (count, text) => {
  expect(getFriendsWithText({ friends: people.slice(0, count) })).toBe(text);
});
