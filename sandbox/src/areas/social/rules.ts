import type { Tables } from "../../world/world.ts";
import type { UserRow } from "../accounts/records.ts";

export const listFriendIds = (db: Tables, userId: number): number[] =>
  db.friendships.by("userIds", userId).map(({ userIds: [one, other] }) => (one === userId ? other : one));

export const areFriends = (db: Tables, userId: number, otherId: number): boolean =>
  listFriendIds(db, userId).includes(otherId);

/** A private member's visits and entries are for friends only. */
export const maySeeLifeOf = (db: Tables, viewerId: number | undefined, user: Readonly<UserRow>): boolean =>
  !user.isPrivate || user.id === viewerId || (viewerId !== undefined && areFriends(db, viewerId, user.id));
