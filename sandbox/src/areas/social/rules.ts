import type { Backend, Tables } from "../../backend/backend.ts";
import { rejectAsNotFound, rejectRequest } from "../../backend/rejections.ts";
import { sortBy } from "../../backend/sorting.ts";
import type { CheckinPrivacy, FeedFeedInput, FriendRequestStatus } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import type { CheckinRow } from "../checkins/records.ts";
import { notify, withdrawNotification } from "../messages/rules.ts";
import type { FeedItemRow, FriendRequestRow } from "./records.ts";

type FeedItem = Readonly<FeedItemRow>;
type FriendRequest = Readonly<FriendRequestRow>;
type User = Readonly<UserRow>;

const findFriendship = (db: Tables, userId: number, otherId: number) =>
  userId === otherId
    ? undefined
    : db.friendships.findBy("userIds", userId).find(({ userIds }) => userIds.includes(otherId));

export const listFriendIds = (db: Tables, userId: number): number[] =>
  db.friendships.findBy("userIds", userId).map(({ userIds: [one, other] }) => (one === userId ? other : one));

export const areFriends = (db: Tables, userId: number, otherId: number): boolean =>
  findFriendship(db, userId, otherId) !== undefined;

/** Returns whether the viewer can see what the user only shares with friends. */
export const canViewAsFriend = (db: Tables, viewerId: number | undefined, userId: number): boolean =>
  viewerId !== undefined && (viewerId === userId || areFriends(db, viewerId, userId));

/** Returns who can see a check-in. If its owner is private, "EVERYONE" only means friends. */
export const getCheckinPrivacy = (db: Tables, { userId, privacy }: Readonly<CheckinRow>): CheckinPrivacy =>
  privacy === "EVERYONE" && db.users.getOrThrow(userId).isPrivate ? "FRIENDS" : privacy;

/**
 * Returns whether the viewer can see a check-in. Its owner always can. For others, it must be published, and
 * its privacy must allow it.
 */
export const canViewCheckin = (
  db: Tables,
  viewerId: number | undefined,
  checkin: Readonly<CheckinRow>,
): boolean => {
  const { userId, isPublished } = checkin;
  if (userId === viewerId) return true;
  const privacy = getCheckinPrivacy(db, checkin);
  if (!isPublished || privacy === "ONLY_ME") return false;
  return privacy === "EVERYONE" || canViewAsFriend(db, viewerId, userId);
};

/**
 * Returns whether the viewer can see a feed entry. If the entry is a class that a user shared, only friends
 * can see it.
 */
export const canViewFeedItem = (
  db: Tables,
  viewerId: number | undefined,
  { userId, checkinId }: FeedItem,
): boolean =>
  checkinId === null
    ? canViewAsFriend(db, viewerId, userId)
    : canViewCheckin(db, viewerId, db.checkins.getOrThrow(checkinId));

/** Returns the feed entry. If the viewer can't see it, the request fails with "not found". */
export const requireVisibleFeedItem = (db: Tables, viewerId: number | undefined, id: number): FeedItem => {
  const feedItem = db.feedItems.getOrThrow(id);
  return canViewFeedItem(db, viewerId, feedItem) ? feedItem : rejectAsNotFound("FeedItem");
};

/**
 * Returns feed entries, newest first. The caller must filter out reported entries, and entries that the
 * viewer can't see.
 */
export const listFeedItems = (
  db: Tables,
  viewerId: number | undefined,
  { userId, gymId, showFriendsOnly }: FeedFeedInput,
): Iterable<FeedItem> => {
  if (userId != null) return db.feedItems.findBy("userId", userId).reverse();
  if (gymId != null) return db.feedItems.findBy("gymId", gymId).reverse();
  if (!showFriendsOnly) return db.feedItems.iterate({ isDescending: true });
  const friendIds = viewerId === undefined ? [] : listFriendIds(db, viewerId);
  const entries = friendIds.flatMap((id) => db.feedItems.findBy("userId", id));
  return sortBy(entries, [
    { value: ({ createdTime }) => createdTime, isDescending: true },
    { value: ({ id }) => id, isDescending: true },
  ]);
};

/** Returns the latest friend request between two users, whoever sent it. */
export const findFriendRequest = (db: Tables, userId: number, otherId: number): FriendRequest | undefined =>
  [
    ...db.friendRequests.findBy("senderId", userId).filter(({ recipientId }) => recipientId === otherId),
    ...db.friendRequests.findBy("recipientId", userId).filter(({ senderId }) => senderId === otherId),
  ].reduce<FriendRequest | undefined>(
    (latest, request) => (latest && latest.id > request.id ? latest : request),
    undefined,
  );

/** Accepts, declines or cancels a pending friend request. Returns false if this has already been done. */
const closeFriendRequest = (
  { db }: Backend,
  { id, status }: FriendRequest,
  newStatus: FriendRequestStatus,
): boolean => {
  if (status === newStatus) return false;
  if (status !== "PENDING") rejectRequest("This friend request is no longer open");
  db.friendRequests.update(id, { status: newStatus });
  return true;
};

export const acceptFriendRequest = (backend: Backend, request: FriendRequest): FriendRequest => {
  const { db, now, publish } = backend;
  const { id, senderId, recipientId } = request;
  if (closeFriendRequest(backend, request, "ACCEPTED")) {
    db.friendships.insert({ userIds: [senderId, recipientId], createdTime: now() });
    publish("friendRequestAccepted", request);
    notify(backend, senderId, { field: "friendRequest", id });
  }
  return request;
};

export const declineFriendRequest = (backend: Backend, request: FriendRequest): FriendRequest => {
  closeFriendRequest(backend, request, "DECLINED");
  return request;
};

export const cancelFriendRequest = (backend: Backend, request: FriendRequest): FriendRequest => {
  if (closeFriendRequest(backend, request, "CANCELLED")) {
    withdrawNotification(backend, request.recipientId, { field: "friendRequest", id: request.id });
  }
  return request;
};

/** Sends a friend request. If the other user has already sent one, accepts that one instead. */
export const sendFriendRequest = (backend: Backend, senderId: number, recipientId: number) => {
  const { db, now } = backend;
  const request = findFriendRequest(db, senderId, recipientId);
  if (senderId === recipientId || areFriends(db, senderId, recipientId)) return request;
  if (request?.status === "PENDING") {
    return request.senderId === senderId ? request : acceptFriendRequest(backend, request);
  }
  const sent = db.friendRequests.insert({ senderId, recipientId, status: "PENDING", createdTime: now() });
  notify(backend, recipientId, { field: "friendRequest", id: sent.id });
  return sent;
};

/**
 * Ends a friendship. Each user gets an event with a list of two users: first the former friend, then the
 * receiver of the event.
 */
export const unfriend = ({ db, publish }: Backend, user: User, friend: User) => {
  const friendship = findFriendship(db, user.id, friend.id);
  if (!friendship) return;
  db.friendships.delete(friendship.id);
  publish("unfriended", [friend, user]);
  publish("unfriended", [user, friend]);
};

const maxFacebookFriends = 8;

/**
 * Links an invented Facebook account to the user. Some other users with linked accounts become the user's
 * Facebook friends.
 */
export const linkFacebookAccount = (db: Tables, user: User): User => {
  if (user.fbid !== null) return user;
  const linkedUsers = db.users.all().filter(({ id, fbid }) => fbid !== null && id !== user.id);
  const friends = linkedUsers.slice(0, maxFacebookFriends);
  for (const { id, facebookFriendIds } of friends) {
    db.users.update(id, { facebookFriendIds: [...facebookFriendIds, user.id] });
  }
  return db.users.update(user.id, {
    fbid: String(100_000_000 + user.id),
    facebookFriendIds: friends.map(({ id }) => id),
  });
};

export const addHighFive = (backend: Backend, feedItem: FeedItem, userId: number) => {
  const { db, publish } = backend;
  const feedItemId = feedItem.id;
  if (db.highFives.findBy("feedItemId", feedItemId).some((highFive) => highFive.userId === userId)) return;
  const { id } = db.highFives.insert({ feedItemId, userId });
  publish("feedItemHighFivesUpdated", feedItem);
  if (userId !== feedItem.userId) notify(backend, feedItem.userId, { field: "feedItemHighFive", id });
};

export const removeHighFive = (backend: Backend, feedItem: FeedItem, userId: number) => {
  const highFive = backend.db.highFives
    .findBy("feedItemId", feedItem.id)
    .find((row) => row.userId === userId);
  if (!highFive) return;
  withdrawNotification(backend, feedItem.userId, { field: "feedItemHighFive", id: highFive.id });
  backend.db.highFives.delete(highFive.id);
  backend.publish("feedItemHighFivesUpdated", feedItem);
};

export const addComment = (backend: Backend, feedItem: FeedItem, userId: number, comment: string) => {
  const { db, now, publish } = backend;
  if (!comment.trim()) rejectRequest("A comment needs a text");
  const { id } = db.feedItemComments.insert({
    feedItemId: feedItem.id,
    userId,
    comment,
    createdTime: now(),
  });
  publish("feedItemCommentsUpdated", feedItem);
  if (userId !== feedItem.userId) notify(backend, feedItem.userId, { field: "feedItemComment", id });
};

export const removeComment = (backend: Backend, feedItem: FeedItem, commentId: number) => {
  withdrawNotification(backend, feedItem.userId, { field: "feedItemComment", id: commentId });
  backend.db.feedItemComments.delete(commentId);
  backend.publish("feedItemCommentsUpdated", feedItem);
};

/** Removes a feed entry from all feeds, and notifies its owner. */
export const reportFeedItem = (backend: Backend, feedItem: FeedItem) => {
  if (feedItem.isReported) return;
  backend.db.feedItems.update(feedItem.id, { isReported: true });
  backend.publish("reportedFeedItem", feedItem);
  notify(backend, feedItem.userId, null);
};
