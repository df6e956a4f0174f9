import type { Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import type { Receivers } from "../../world/events.ts";
import { findPage } from "../../world/page.ts";
import { notAllowed, refuse } from "../../world/refusals.ts";
import type { FeedItemRow } from "./records.ts";
import {
  acceptFriendRequest,
  addComment,
  areFriends,
  cancelFriendRequest,
  declineFriendRequest,
  findFriendRequest,
  highFive,
  linkFacebookAccount,
  listFeedItems,
  listFriendIds,
  maySeeAsFriend,
  maySeeFeedItem,
  needFeedItem,
  removeComment,
  removeHighFive,
  report,
  sendFriendRequest,
  unfriend,
} from "./rules.ts";

/** The request, for what only its sender or only its recipient may do with it. */
const needFriendRequest = (context: Context, id: number, side: "senderId" | "recipientId") => {
  const request = context.db.friendRequests.need(id);
  return request[side] === needViewer(context).id ? request : notAllowed();
};

/** The entry and the member who does something with it. */
const needEntry = (context: Context, id: number) => {
  const { id: userId } = needViewer(context);
  return { userId, feedItem: needFeedItem(context.db, userId, id) };
};

const isForViewer = (feedItem: Readonly<FeedItemRow>, _args: object, { db, viewer }: Context) =>
  maySeeFeedItem(db, viewer?.id, feedItem);

export const resolvers: Resolvers = {
  Query: {
    /**
     * Always the newest entries: `startTime` only tells the app's cache one request from the next, and the phone's clock
     * may be wrong.
     */
    feedFeed(_, { input }, { db, viewer }) {
      const isShown = (feedItem: Readonly<FeedItemRow>) =>
        !feedItem.isReported && maySeeFeedItem(db, viewer?.id, feedItem);
      const found = findPage(listFeedItems(db, viewer?.id, input), isShown, { first: input.first });
      return {
        feed: found.items,
        get total() {
          return found.total;
        },
      };
    },
    feedItem: (_, { input: { id } }, { db, viewer }) => needFeedItem(db, viewer?.id, id),
  },

  Mutation: {
    /** A whole list may be asked, with friends and earlier requests in it. */
    sendFriendRequests(_, { input: { recipientIds } }, context) {
      const { id: senderId } = needViewer(context);
      const recipients = [...new Set(recipientIds)].map((id) => context.db.users.need(id));
      return recipients.flatMap(({ id }) => sendFriendRequest(context.world, senderId, id) ?? []);
    },
    cancelFriendRequest: (_, { input: { id } }, context) =>
      cancelFriendRequest(context.world, needFriendRequest(context, id, "senderId")),
    acceptFriendRequest: (_, { input: { id } }, context) =>
      acceptFriendRequest(context.world, needFriendRequest(context, id, "recipientId")),
    declineFriendRequest: (_, { input: { id } }, context) =>
      declineFriendRequest(context.world, needFriendRequest(context, id, "recipientId")),
    unfriend(_, { input: { userId } }, context) {
      const friend = context.db.users.need(userId);
      unfriend(context.world, needViewer(context), friend);
      return friend;
    },
    linkFacebookAccount(_, { input: { accessToken } }, context) {
      if (!accessToken.trim()) refuse("Facebook doesn't know this access token");
      return linkFacebookAccount(context.db, needViewer(context));
    },

    highFiveFeedItem(_, { input: { feedItemId } }, context) {
      const { feedItem, userId } = needEntry(context, feedItemId);
      highFive(context.world, feedItem, userId);
      return feedItem;
    },
    removeHighFiveFromFeedItem(_, { input: { feedItemId } }, context) {
      const { feedItem, userId } = needEntry(context, feedItemId);
      removeHighFive(context.world, feedItem, userId);
      return feedItem;
    },
    addCommentToFeedItem(_, { input: { feedItemId, comment } }, context) {
      const { feedItem, userId } = needEntry(context, feedItemId);
      addComment(context.world, feedItem, userId, comment);
      return feedItem;
    },
    /** Its author may delete a comment also after the entry's owner has kept the entry from others. */
    removeCommentFromFeedItem(_, { input: { id } }, context) {
      const { db, world } = context;
      const { id: userId } = needViewer(context);
      const comment = db.feedItemComments.need(id);
      const feedItem = db.feedItems.need(comment.feedItemId);
      if (![comment.userId, feedItem.userId].includes(userId)) notAllowed();
      removeComment(world, feedItem, id);
      return maySeeFeedItem(db, userId, feedItem) ? feedItem : null;
    },
    reportFeedItem(_, { input: { id } }, context) {
      const { feedItem } = needEntry(context, id);
      report(context.world, feedItem);
      return feedItem;
    },
  },

  FeedItem: {
    comments: ({ id }, _, { db }) => db.feedItemComments.by("feedItemId", id),
    highFives: ({ id }, _, { db }) => db.highFives.by("feedItemId", id),
  },

  User: {
    /** Part of what a private member shows to friends only. */
    favoriteGyms: ({ id, isPrivate, favoriteGymIds }, _, { db, viewer }) =>
      isPrivate && !maySeeAsFriend(db, viewer?.id, id)
        ? []
        : favoriteGymIds.map((gymId) => db.gyms.need(gymId)),
    friends: ({ id }, _, { db }) => listFriendIds(db, id).map((friendId) => db.users.need(friendId)),
    isFriend: ({ id }, _, { db, viewer }) => viewer !== null && areFriends(db, viewer.id, id),
    friendRequest: ({ id }, _, { db, viewer }) => (viewer && findFriendRequest(db, viewer.id, id)) ?? null,
  },
};

export const receivers: Receivers = {
  friendRequestAccepted: ({ senderId, recipientId }, _args, { viewer }) =>
    viewer !== null && [senderId, recipientId].includes(viewer.id),
  unfriended: ([_formerFriend, receiver], _args, { viewer }) => receiver?.id === viewer?.id,
  feedItemAdded: isForViewer,
  feedItemCommentsUpdated: isForViewer,
  feedItemHighFivesUpdated: isForViewer,
  reportedFeedItem: isForViewer,
};
