import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { filterAndPaginate } from "../../backend/pagination.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import type { Resolvers } from "../../schema.generated.ts";
import type { FeedItemRow } from "./records.ts";
import {
  acceptFriendRequest,
  addComment,
  addHighFive,
  areFriends,
  cancelFriendRequest,
  canViewAsFriend,
  canViewFeedItem,
  declineFriendRequest,
  findFriendRequest,
  linkFacebookAccount,
  listFeedItems,
  listFriendIds,
  removeComment,
  removeHighFive,
  reportFeedItem,
  requireVisibleFeedItem,
  sendFriendRequest,
  unfriend,
} from "./rules.ts";

/** Returns the friend request. `side` says whether the signed-in user must be its sender or its recipient. */
const requireOwnFriendRequest = (context: Context, id: number, side: "senderId" | "recipientId") => {
  const request = context.db.friendRequests.getOrThrow(id);
  return request[side] === requireViewer(context).id ? request : rejectAsForbidden();
};

/**
 * Returns the signed-in user's id and the feed entry. Rejects the request if the user can't see the entry.
 */
const requireViewerAndFeedItem = (context: Context, id: number) => {
  const { id: userId } = requireViewer(context);
  return { userId, feedItem: requireVisibleFeedItem(context.db, userId, id) };
};

const isVisibleToViewer = (feedItem: Readonly<FeedItemRow>, _args: object, { db, viewer }: Context) =>
  canViewFeedItem(db, viewer?.id, feedItem);

export const resolvers: Resolvers = {
  Query: {
    /** Always returns the newest entries. Ignores `startTime`, because the phone's clock may be wrong. */
    feedFeed(_, { input }, { db, viewer }) {
      const isShown = (feedItem: Readonly<FeedItemRow>) =>
        !feedItem.isReported && canViewFeedItem(db, viewer?.id, feedItem);
      const found = filterAndPaginate(listFeedItems(db, viewer?.id, input), isShown, { first: input.first });
      return {
        feed: found.items,
        get total() {
          return found.total;
        },
      };
    },
    feedItem: (_, { input: { id } }, { db, viewer }) => requireVisibleFeedItem(db, viewer?.id, id),
  },

  Mutation: {
    /**
     * Sends a friend request to each user in the list. Friends and users with a pending request don't get
     * another one.
     */
    sendFriendRequests(_, { input: { recipientIds } }, context) {
      const { id: senderId } = requireViewer(context);
      const recipients = [...new Set(recipientIds)].map((id) => context.db.users.getOrThrow(id));
      return recipients.flatMap(({ id }) => sendFriendRequest(context.backend, senderId, id) ?? []);
    },
    cancelFriendRequest: (_, { input: { id } }, context) =>
      cancelFriendRequest(context.backend, requireOwnFriendRequest(context, id, "senderId")),
    acceptFriendRequest: (_, { input: { id } }, context) =>
      acceptFriendRequest(context.backend, requireOwnFriendRequest(context, id, "recipientId")),
    declineFriendRequest: (_, { input: { id } }, context) =>
      declineFriendRequest(context.backend, requireOwnFriendRequest(context, id, "recipientId")),
    unfriend(_, { input: { userId } }, context) {
      const friend = context.db.users.getOrThrow(userId);
      unfriend(context.backend, requireViewer(context), friend);
      return friend;
    },
    linkFacebookAccount(_, { input: { accessToken } }, context) {
      if (!accessToken.trim()) rejectRequest("Facebook doesn't know this access token");
      return linkFacebookAccount(context.db, requireViewer(context));
    },

    highFiveFeedItem(_, { input: { feedItemId } }, context) {
      const { feedItem, userId } = requireViewerAndFeedItem(context, feedItemId);
      addHighFive(context.backend, feedItem, userId);
      return feedItem;
    },
    removeHighFiveFromFeedItem(_, { input: { feedItemId } }, context) {
      const { feedItem, userId } = requireViewerAndFeedItem(context, feedItemId);
      removeHighFive(context.backend, feedItem, userId);
      return feedItem;
    },
    addCommentToFeedItem(_, { input: { feedItemId, comment } }, context) {
      const { feedItem, userId } = requireViewerAndFeedItem(context, feedItemId);
      addComment(context.backend, feedItem, userId, comment);
      return feedItem;
    },
    /**
     * Deletes a comment. Only its author and the owner of the feed entry can do this. The author can do so
     * even after losing access to the entry.
     */
    removeCommentFromFeedItem(_, { input: { id } }, context) {
      const { db, backend } = context;
      const { id: userId } = requireViewer(context);
      const comment = db.feedItemComments.getOrThrow(id);
      const feedItem = db.feedItems.getOrThrow(comment.feedItemId);
      if (![comment.userId, feedItem.userId].includes(userId)) rejectAsForbidden();
      removeComment(backend, feedItem, id);
      return canViewFeedItem(db, userId, feedItem) ? feedItem : null;
    },
    reportFeedItem(_, { input: { id } }, context) {
      const { feedItem } = requireViewerAndFeedItem(context, id);
      reportFeedItem(context.backend, feedItem);
      return feedItem;
    },
  },

  FeedItem: {
    comments: ({ id }, _, { db }) => db.feedItemComments.findBy("feedItemId", id),
    highFives: ({ id }, _, { db }) => db.highFives.findBy("feedItemId", id),
  },

  User: {
    /** Private members only show their favorite venues to friends. */
    favoriteGyms: ({ id, isPrivate, favoriteGymIds }, _, { db, viewer }) =>
      isPrivate && !canViewAsFriend(db, viewer?.id, id)
        ? []
        : favoriteGymIds.map((gymId) => db.gyms.getOrThrow(gymId)),
    friends: ({ id }, _, { db }) => listFriendIds(db, id).map((friendId) => db.users.getOrThrow(friendId)),
    isFriend: ({ id }, _, { db, viewer }) => viewer !== null && areFriends(db, viewer.id, id),
    friendRequest: ({ id }, _, { db, viewer }) => (viewer && findFriendRequest(db, viewer.id, id)) ?? null,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  friendRequestAccepted: ({ senderId, recipientId }, _args, { viewer }) =>
    viewer !== null && [senderId, recipientId].includes(viewer.id),
  unfriended: ([_formerFriend, receiver], _args, { viewer }) => receiver?.id === viewer?.id,
  feedItemAdded: isVisibleToViewer,
  feedItemCommentsUpdated: isVisibleToViewer,
  feedItemHighFivesUpdated: isVisibleToViewer,
  reportedFeedItem: isVisibleToViewer,
};
