import { formatCount } from "@quorvale/core";
import { getUserLocation } from "../../utilities/people";
import type { PeopleListEntry } from "./Friend.types";

/** Where a member lives; of somebody without an account, how many members they know. */
export const getSubText = ({
  otherFriendsCount,
  user,
}: Pick<PeopleListEntry, "otherFriendsCount" | "user">): string | null => {
  if (user) return getUserLocation({ user });
  if (otherFriendsCount == null) return null;
  return `${formatCount(otherFriendsCount, "Friend")} on Quorvale`;
};
