/*
 * Connects the schema's fields for direct messages and notifications to the rules and tables
 * behind them. Queries and mutations take the acting user from the request's context, never from
 * the input, and mutations that block, unblock or report someone go through `requireOtherUser`
 * first. The fields on `User` answer signed-out viewers with false or null instead of rejecting
 * them. The subscription filters decide for a published record whether a given subscriber receives
 * it.
 */
import { type Context, requireViewer } from "../../backend/context.ts";
import type { SubscriptionFilters } from "../../backend/events.ts";
import { filterAndPaginate, paginate } from "../../backend/pagination.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import type { NotificationResolvers, Resolvers } from "../../schema.generated.ts";
import { requireOwnClass } from "../classes/rules.ts";
import { requireInstructor } from "../instructors/rules.ts";
import {
  canMessage,
  findBlocker,
  findReporter,
  listMessages,
  sendMessage,
  sendMessageToClassGroup,
} from "./directMessages.ts";
import { type NotificationRow, notificationTables } from "./records.ts";
import { findNotificationSubject } from "./rules.ts";

/** Returns the signed-in user's id and the other user. Rejects the request if both are the same user. */
const requireOtherUser = (context: Context, userId: number) => {
  const { id: viewerId } = requireViewer(context);
  // The comparison comes before the lookup, so nobody can block, unblock or report themselves. An
  // unknown id then fails in `getOrThrow`.
  if (viewerId === userId) rejectRequest("That is you");
  return { viewerId, user: context.db.users.getOrThrow(userId) };
};

/**
 * Resolvers for the fields of `Notification` that can return a record, such as `classReview`. A field is null
 * if the notification is about another kind of record.
 */
const payloadResolvers = Object.fromEntries(
  Object.keys(notificationTables).map((field) => [
    field,
    (notification: NotificationRow, _args: object, { db }: Context) =>
      notification.subject?.field === field ? (findNotificationSubject(db, notification) ?? null) : null,
  ]),
) as NotificationResolvers;

export const resolvers: Resolvers = {
  Query: {
    directMessagesFeed(_, { input }, context) {
      const messages = listMessages(context.db, requireViewer(context).id, input);
      const { items: directMessages, total } = paginate(messages, input);
      return { directMessages, total };
    },
    directMessageConversationsFeed(_, { input }, context) {
      // The list is reversed before it is cut into pages, so the first page holds the end of the
      // table's order.
      const all = context.db.conversations.findBy("userIds", requireViewer(context).id);
      const { items: conversations, total } = paginate(all.reverse(), input);
      return { conversations, total };
    },
    /**
     * Leaves out notifications whose record was deleted. Without a record, the app would say that a feed
     * entry was reported.
     */
    notificationsFeed(_, { input: { first, showSeen } }, context) {
      const { db } = context;
      // A null subject and a missing record are different cases: a notification stored without a
      // subject stays in the feed, while one whose subject can't be found any more is hidden.
      const isShown = (notification: Readonly<NotificationRow>) =>
        (showSeen || notification.seenTime === null) &&
        (notification.subject === null || findNotificationSubject(db, notification) !== undefined);
      const own = db.notifications.findBy("userId", requireViewer(context).id);
      return { notifications: filterAndPaginate(own.reverse(), isShown, { first }).items };
    },
  },

  Mutation: {
    sendDirectMessage: (_, { input: { userId, message } }, context) =>
      sendMessage(context.backend, requireViewer(context).id, userId, message),
    sendDirectMessageToClass(_, { input: { classId, group, message } }, context) {
      const row = requireOwnClass(context, classId);
      if (!group) rejectRequest("Choose whom to write to");
      return {
        directMessages: sendMessageToClassGroup(context, row, requireViewer(context).id, group, message),
      };
    },
    /**
     * Marks messages to the signed-in user as seen. Ignores messages from this user, whose ids the app also
     * sends.
     */
    markDirectMessagesAsSeen(_, { input: { ids } }, context) {
      const { db, backend } = context;
      const { id: viewerId } = requireViewer(context);
      // An unknown id becomes an empty array, which `flatMap` drops, so it causes no error.
      // Messages that were already seen are skipped too: they keep their first `seenTime` and are
      // missing from the result.
      return ids
        .flatMap((id) => db.directMessages.get(id) ?? [])
        .filter(({ recipientId, seenTime }) => recipientId === viewerId && seenTime === null)
        .map(({ id }) => db.directMessages.update(id, { seenTime: backend.now() }));
    },
    blockDirectMessage(_, { input }, context) {
      const { viewerId: blockerId, user } = requireOtherUser(context, input.userId);
      // Blocking twice adds no second row. If the other user is the blocker found here, the
      // viewer's own block is still stored, because the two directions are separate rows.
      if (findBlocker(context.db, blockerId, user.id) !== blockerId) {
        context.db.directMessageBlocks.insert({ blockerId, blockedId: user.id });
      }
      return user;
    },
    unblockDirectMessage(_, { input }, context) {
      const { viewerId, user } = requireOtherUser(context, input.userId);
      // Looks only through blocks made by the viewer, so a block in the other direction stays in
      // place. Without a matching row nothing is deleted, and the user is returned all the same.
      for (const { id, blockedId } of context.db.directMessageBlocks.findBy("blockerId", viewerId)) {
        if (blockedId === user.id) context.db.directMessageBlocks.delete(id);
      }
      return user;
    },
    reportDirectMessage(_, { input }, context) {
      const { viewerId: reporterId, user } = requireOtherUser(context, input.userId);
      if (findReporter(context.db, reporterId, user.id) !== reporterId) {
        context.db.directMessageReports.insert({ reporterId, reportedId: user.id });
      }
      return user;
    },
    updateInstructorDirectMessageSettings(_, { input }, context) {
      // The new settings consist of the input alone. Nothing is read from the stored settings to
      // fill in what the input leaves out.
      context.db.instructors.update(requireInstructor(context).id, { directMessageSettings: { ...input } });
      return requireViewer(context);
    },
    markNotificationsAsSeen(_, { input: { ids } }, context) {
      const { db, backend } = context;
      const { id: viewerId } = requireViewer(context);
      // Ids of other users' notifications are dropped silently, like unknown ones, so the result
      // can be shorter than the list of ids.
      return ids
        .flatMap((id) => db.notifications.get(id) ?? [])
        .filter(({ userId, seenTime }) => userId === viewerId && seenTime === null)
        .map(({ id }) => db.notifications.update(id, { seenTime: backend.now() }));
    },
  },

  Notification: payloadResolvers,

  User: {
    canDirectMessage: ({ id }, _, { backend, viewer }) =>
      viewer !== null && canMessage(backend, viewer.id, id),
    directMessageBlockedBy: ({ id }, _, { db, viewer }) =>
      (viewer && db.users.get(findBlocker(db, viewer.id, id))) ?? null,
    directMessageReportedBy: ({ id }, _, { db, viewer }) =>
      (viewer && db.users.get(findReporter(db, viewer.id, id))) ?? null,
  },
};

export const subscriptionFilters: SubscriptionFilters = {
  /**
   * With their own `userId`, subscribers get all their messages. With another user's id, they only get the
   * messages between the two.
   */
  directMessageSent({ senderId, recipientId }, { input: { userId } }, { viewer }) {
    // Both ids have to be in the pair. If user 7 subscribes with `userId` 9, only messages from 7
    // to 9 and from 9 to 7 pass. With `userId` 7, both tests ask the same, so everything that 7
    // sends or receives passes.
    const people = [senderId, recipientId];
    return viewer !== null && userId != null && people.includes(viewer.id) && people.includes(userId);
  },
  // For a signed-out subscriber `viewer?.id` is undefined, which equals no user's id, so nothing
  // is delivered.
  newNotification: ({ userId }, _args, { viewer }) => userId === viewer?.id,
  removeNotification: ({ userId }, _args, { viewer }) => userId === viewer?.id,
};
