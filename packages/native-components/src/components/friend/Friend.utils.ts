import { formatCount } from "@quorvale/core";
import { getUserLocation } from "../../utilities/people";
import type { PeopleListEntry } from "./Friend.types";

/** Returns a member's location. For a contact without an account, returns the number of their friends who are members. */
export const getSubText = ({
  otherFriendsCount,
  user,
}: Pick<PeopleListEntry, "otherFriendsCount" | "user">): string | null => {
  if (user) return getUserLocation({ user });
  if (otherFriendsCount == null) return null;
  return `${formatCount(otherFriendsCount, "Friend")} on Quorvale`;
};
