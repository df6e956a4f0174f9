import type { FriendOfFriend } from "./FriendsOfFriend.operations";

type FriendData = {
  authorizedUserId: number | null;
  /** Whose friends they are. */
  friendId: number;
  friends: readonly FriendOfFriend[];
};

/** Those whom the viewer knows too come first. Of one's own friends all are the same. */
export const processFriendData = ({ authorizedUserId, friendId, friends }: FriendData) => {
  const isMutual = ({ id, isFriend }: FriendOfFriend) =>
    friendId !== authorizedUserId && id !== authorizedUserId && isFriend === true;
  const entries = friends.map((user) => ({ ...user, user }));
  return {
    allFriends: entries.filter(({ user }) => !isMutual(user)),
    mutualFriends: entries.filter(({ user }) => isMutual(user)),
  };
};
