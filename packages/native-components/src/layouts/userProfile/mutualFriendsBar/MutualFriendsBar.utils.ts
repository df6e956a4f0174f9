/*
 * Narrows a friends list to the mutual ones and words them as a sentence.
 */
import { formatCount, getFullname } from "@quorvale/core";
import type { Friend } from "./MutualFriendsBar.fragments";

/** Those whom the viewer is friends with as well. */
export const getMutualFriends = (friends: readonly Friend[]): Friend[] =>
  friends.filter(({ isFriend }) => isFriend);

export const getFriendsWithText = ({
  friends: [first, ...others],
}: {
  friends: readonly Pick<Friend, "firstname" | "lastname">[];
}): string => {
  // Destructuring an empty list leaves `first` undefined.
  if (!first) return "";
  const text = `Friends with ${getFullname(first)}`;
  if (!others.length) return text;
  // The first friend is already named and isn't counted again: three friends give "and 2 other
  // mutual friends".
  return `${text} and ${formatCount(others.length, "other mutual friend")}`;
};
