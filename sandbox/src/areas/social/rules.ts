import type { FeedFeedInput, FriendRequestStatus } from "../../schema.generated.ts";
import { notFound, refuse } from "../../world/refusals.ts";
import { sortBy } from "../../world/sorting.ts";
import type { Tables, World } from "../../world/world.ts";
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
    : db.friendships.by("userIds", userId).find(({ userIds }) => userIds.includes(otherId));

export const listFriendIds = (db: Tables, userId: number): number[] =>
  db.friendships.by("userIds", userId).map(({ userIds: [one, other] }) => (one === userId ? other : one));

export const areFriends = (db: Tables, userId: number, otherId: number): boolean =>
  findFriendship(db, userId, otherId) !== undefined;

/** What a member shares with friends only. */
export const maySeeAsFriend = (db: Tables, viewerId: number | undefined, userId: number): boolean =>
  viewerId !== undefined && (viewerId === userId || areFriends(db, viewerId, userId));

/** A published visit is for those whom its owner chose; a private member's visits are for friends only. */
export const maySeeCheckin = (
  db: Tables,
  viewerId: number | undefined,
  { userId, isPublished, privacy }: Readonly<CheckinRow>,
): boolean => {
  if (userId === viewerId) return true;
  if (!isPublished || privacy === "ONLY_ME") return false;
  const isForEverybody = privacy === "EVERYONE" && !db.users.need(userId).isPrivate;
  return isForEverybody || maySeeAsFriend(db, viewerId, userId);
};

/** A class is shared with friends only. */
export const maySeeFeedItem = (
  db: Tables,
  viewerId: number | undefined,
  { userId, checkinId }: FeedItem,
): boolean =>
  checkinId === null
    ? maySeeAsFriend(db, viewerId, userId)
    : maySeeCheckin(db, viewerId, db.checkins.need(checkinId));

/** The entry, unless it isn't for the viewer: then it is as if there were none. */
export const needFeedItem = (db: Tables, viewerId: number | undefined, id: number): FeedItem => {
  const feedItem = db.feedItems.need(id);
  return maySeeFeedItem(db, viewerId, feedItem) ? feedItem : notFound("FeedItem");
};

/** The entries that a feed is chosen from, newest first. */
export const listFeedItems = (
  db: Tables,
  viewerId: number | undefined,
  { userId, gymId, showFriendsOnly }: FeedFeedInput,
): Iterable<FeedItem> => {
  if (userId != null) return db.feedItems.by("userId", userId).reverse();
  if (gymId != null) return db.feedItems.by("gymId", gymId).reverse();
  if (!showFriendsOnly) return db.feedItems.walk({ isDescending: true });
  const friendIds = viewerId === undefined ? [] : listFriendIds(db, viewerId);
  const entries = friendIds.flatMap((id) => db.feedItems.by("userId", id));
  return sortBy(entries, [
    { value: ({ createdTime }) => createdTime, isDescending: true },
    { value: ({ id }) => id, isDescending: true },
  ]);
};

/** The latest friend request between two users. */
export const findFriendRequest = (db: Tables, userId: number, otherId: number): FriendRequest | undefined =>
  [
    ...db.friendRequests.by("senderId", userId).filter(({ recipientId }) => recipientId === otherId),
    ...db.friendRequests.by("recipientId", userId).filter(({ senderId }) => senderId === otherId),
  ].reduce<FriendRequest | undefined>(
    (latest, request) => (latest && latest.id > request.id ? latest : request),
    undefined,
  );

/** Settles a request that is still open. Settling it the same way once more changes nothing. */
const settle = ({ db }: World, { id, status }: FriendRequest, settled: FriendRequestStatus): boolean => {
  if (status === settled) return false;
  if (status !== "PENDING") refuse("This friend request is no longer open");
  db.friendRequests.update(id, { status: settled });
  return true;
};

export const acceptFriendRequest = (world: World, request: FriendRequest): FriendRequest => {
  const { db, now, publish } = world;
  const { id, senderId, recipientId } = request;
  if (settle(world, request, "ACCEPTED")) {
    db.friendships.insert({ userIds: [senderId, recipientId], createdTime: now() });
    publish("friendRequestAccepted", request);
    notify(world, senderId, { field: "friendRequest", id });
  }
  return request;
};

export const declineFriendRequest = (world: World, request: FriendRequest): FriendRequest => {
  settle(world, request, "DECLINED");
  return request;
};

export const cancelFriendRequest = (world: World, request: FriendRequest): FriendRequest => {
  if (settle(world, request, "CANCELLED")) {
    withdrawNotification(world, request.recipientId, { field: "friendRequest", id: request.id });
  }
  return request;
};

/** Asks somebody to be friends. Whoever was asked by that person already accepts instead. */
export const sendFriendRequest = (world: World, senderId: number, recipientId: number) => {
  const { db, now } = world;
  const request = findFriendRequest(db, senderId, recipientId);
  if (senderId === recipientId || areFriends(db, senderId, recipientId)) return request;
  if (request?.status === "PENDING") {
    return request.senderId === senderId ? request : acceptFriendRequest(world, request);
  }
  const sent = db.friendRequests.insert({ senderId, recipientId, status: "PENDING", createdTime: now() });
  notify(world, recipientId, { field: "friendRequest", id: sent.id });
  return sent;
};

/** Each of the two gets an event of their own, in which the other comes first: the app tells events apart by it. */
export const unfriend = ({ db, publish }: World, user: User, friend: User) => {
  const friendship = findFriendship(db, user.id, friend.id);
  if (!friendship) return;
  db.friendships.delete(friendship.id);
  publish("unfriended", [friend, user]);
  publish("unfriended", [user, friend]);
};

const mostFacebookFriends = 8;

/**
 * Links the account that any token stands for. There is no Facebook here: the new member finds a few others there who
 * have linked theirs.
 */
export const linkFacebookAccount = (db: Tables, user: User): User => {
  if (user.fbid !== null) return user;
  const linked = db.users.all().filter(({ id, fbid }) => fbid !== null && id !== user.id);
  const friends = linked.slice(0, mostFacebookFriends);
  for (const { id, facebookFriendIds } of friends) {
    db.users.update(id, { facebookFriendIds: [...facebookFriendIds, user.id] });
  }
  return db.users.update(user.id, {
    fbid: String(100_000_000 + user.id),
    facebookFriendIds: friends.map(({ id }) => id),
  });
};

export const highFive = (world: World, feedItem: FeedItem, userId: number) => {
  const { db, publish } = world;
  const feedItemId = feedItem.id;
  if (db.highFives.by("feedItemId", feedItemId).some((given) => given.userId === userId)) return;
  const { id } = db.highFives.insert({ feedItemId, userId });
  publish("feedItemHighFivesUpdated", feedItem);
  if (userId !== feedItem.userId) notify(world, feedItem.userId, { field: "feedItemHighFive", id });
};

export const removeHighFive = (world: World, feedItem: FeedItem, userId: number) => {
  const given = world.db.highFives.by("feedItemId", feedItem.id).find((row) => row.userId === userId);
  if (!given) return;
  withdrawNotification(world, feedItem.userId, { field: "feedItemHighFive", id: given.id });
  world.db.highFives.delete(given.id);
  world.publish("feedItemHighFivesUpdated", feedItem);
};

export const addComment = (world: World, feedItem: FeedItem, userId: number, comment: string) => {
  const { db, now, publish } = world;
  if (!comment.trim()) refuse("A comment needs a text");
  const { id } = db.feedItemComments.insert({
    feedItemId: feedItem.id,
    userId,
    comment,
    createdTime: now(),
  });
  publish("feedItemCommentsUpdated", feedItem);
  if (userId !== feedItem.userId) notify(world, feedItem.userId, { field: "feedItemComment", id });
};

export const removeComment = (world: World, feedItem: FeedItem, commentId: number) => {
  withdrawNotification(world, feedItem.userId, { field: "feedItemComment", id: commentId });
  world.db.feedItemComments.delete(commentId);
  world.publish("feedItemCommentsUpdated", feedItem);
};

/** Takes the entry out of everybody's lists, and tells its owner. */
export const report = (world: World, feedItem: FeedItem) => {
  if (feedItem.isReported) return;
  world.db.feedItems.update(feedItem.id, { isReported: true });
  world.publish("reportedFeedItem", feedItem);
  notify(world, feedItem.userId, null);
};
