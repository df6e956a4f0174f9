import type { FriendOfFriend } from "./FriendsOfFriend.operations";

type FriendData = {
  authorizedUserId: number | null;
  /** The member whose friends are listed. */
  friendId: number;
  friends: readonly FriendOfFriend[];
};

/**
 * Splits a member's friends into mutual friends, who are also friends of the signed-in user, and all others.
 * In the user's own list, nobody counts as a mutual friend.
 */
export const processFriendData = ({ authorizedUserId, friendId, friends }: FriendData) => {
  const isMutual = ({ id, isFriend }: FriendOfFriend) =>
    friendId !== authorizedUserId && id !== authorizedUserId && isFriend === true;
  const entries = friends.map((user) => ({ ...user, user }));
  return {
    allFriends: entries.filter(({ user }) => !isMutual(user)),
    mutualFriends: entries.filter(({ user }) => isMutual(user)),
  };
};
