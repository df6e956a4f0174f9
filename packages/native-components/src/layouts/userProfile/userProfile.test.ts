import { getFriendsWithText } from "./mutualFriendsBar/MutualFriendsBar.utils";
import { countThings } from "./UserProfile.utils";

const people = [
  { firstname: "Ann", lastname: "Lee" },
  { firstname: "Ben", lastname: null },
  { firstname: "Cleo", lastname: null },
];

test.each([
  [0, "", "0 Friends"],
  [1, "Friends with Ann Lee", "1 Friend"],
  [2, "Friends with Ann Lee and 1 other mutual friend", "2 Friends"],
  [3, "Friends with Ann Lee and 2 other mutual friends", "3 Friends"],
])("%i friends", (count, text, total) => {
  expect(getFriendsWithText({ friends: people.slice(0, count) })).toBe(text);
  expect(countThings(count, "Friend")).toBe(total);
});
