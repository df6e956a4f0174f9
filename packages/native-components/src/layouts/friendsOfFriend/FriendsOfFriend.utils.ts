import type { FriendOfFriend } from "./FriendsOfFriend.operations";

type FriendData = {
  authorizedUserId: number | null;
  /** The member whose friends are listed. */
  friendId: number;
  friends: readonly FriendOfFriend[];
};

/**
 * Splits a member's friends into mutual friends, whom the viewer knows too, and all others. If viewers look at their own friends,
 * none of them counts as mutual.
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
