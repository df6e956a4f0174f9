import { formatCount } from "@quorvale/core";
import { getUserLocation } from "../../utilities/people";
import type { PeopleListEntry } from "./Friend.types";

/**
 * Returns the text below a person's name: a member's location, or how many of a contact's friends are
 * members.
 */
export const getSubText = ({
  otherFriendsCount,
  user,
}: Pick<PeopleListEntry, "otherFriendsCount" | "user">): string | null => {
  if (user) return getUserLocation({ user });
  if (otherFriendsCount == null) return null;
  return `${formatCount(otherFriendsCount, "Friend")} on Quorvale`;
};
