import type { NotificationResolvers, Resolvers } from "../../schema.generated.ts";
import { type Context, needViewer } from "../../world/context.ts";
import type { Receivers } from "../../world/events.ts";
import { findPage, page } from "../../world/page.ts";
import { refuse } from "../../world/refusals.ts";
import { needOwnClass } from "../classes/rules.ts";
import { needInstructor } from "../instructors/rules.ts";
import {
  canMessage,
  findBlocker,
  findReporter,
  listMessages,
  sendMessage,
  sendMessageToGroup,
} from "./directMessages.ts";
import { type NotificationRow, notificationTables } from "./records.ts";
import { findSubject } from "./rules.ts";

/** The other user, for what the signed-in user does about that user's messages. */
const needOther = (context: Context, userId: number) => {
  const { id: viewerId } = needViewer(context);
  if (viewerId === userId) refuse("That is you");
  return { viewerId, user: context.db.users.need(userId) };
};

/** The payloads: of all fields only that of the notification's subject is set. */
const payloads = Object.fromEntries(
  Object.keys(notificationTables).map((field) => [
    field,
    (notification: NotificationRow, _args: object, { db }: Context) =>
      notification.subject?.field === field ? (findSubject(db, notification) ?? null) : null,
  ]),
) as NotificationResolvers;

export const resolvers: Resolvers = {
  Query: {
    directMessagesFeed(_, { input }, context) {
      const messages = listMessages(context.db, needViewer(context).id, input);
      const { items: directMessages, total } = page(messages, input);
      return { directMessages, total };
    },
    directMessageConversationsFeed(_, { input }, context) {
      const all = context.db.conversations.by("userIds", needViewer(context).id);
      const { items: conversations, total } = page(all.reverse(), input);
      return { conversations, total };
    },
    /** One whose subject is gone is left out: without a payload it would tell of a reported entry. */
    notificationsFeed(_, { input: { first, showSeen } }, context) {
      const { db } = context;
      const isShown = (notification: Readonly<NotificationRow>) =>
        (showSeen || notification.seenTime === null) &&
        (notification.subject === null || findSubject(db, notification) !== undefined);
      const own = db.notifications.by("userId", needViewer(context).id);
      return { notifications: findPage(own.reverse(), isShown, { first }).items };
    },
  },

  Mutation: {
    sendDirectMessage: (_, { input: { userId, message } }, context) =>
      sendMessage(context.world, needViewer(context).id, userId, message),
    sendDirectMessageToClass(_, { input: { classId, group, message } }, context) {
      const row = needOwnClass(context, classId);
      if (!group) refuse("Choose whom to write to");
      return { directMessages: sendMessageToGroup(context, row, needViewer(context).id, group, message) };
    },
    /** The app also sends ids of messages to others. */
    markDirectMessagesAsSeen(_, { input: { ids } }, context) {
      const { db, world } = context;
      const { id: viewerId } = needViewer(context);
      return ids
        .flatMap((id) => db.directMessages.get(id) ?? [])
        .filter(({ recipientId, seenTime }) => recipientId === viewerId && seenTime === null)
        .map(({ id }) => db.directMessages.update(id, { seenTime: world.now() }));
    },
    blockDirectMessage(_, { input }, context) {
      const { viewerId: blockerId, user } = needOther(context, input.userId);
      if (findBlocker(context.db, blockerId, user.id) !== blockerId) {
        context.db.directMessageBlocks.insert({ blockerId, blockedId: user.id });
      }
      return user;
    },
    unblockDirectMessage(_, { input }, context) {
      const { viewerId, user } = needOther(context, input.userId);
      for (const { id, blockedId } of context.db.directMessageBlocks.by("blockerId", viewerId)) {
        if (blockedId === user.id) context.db.directMessageBlocks.delete(id);
      }
      return user;
    },
    reportDirectMessage(_, { input }, context) {
      const { viewerId: reporterId, user } = needOther(context, input.userId);
      if (findReporter(context.db, reporterId, user.id) !== reporterId) {
        context.db.directMessageReports.insert({ reporterId, reportedId: user.id });
      }
      return user;
    },
    updateInstructorDirectMessageSettings(_, { input }, context) {
      context.db.instructors.update(needInstructor(context).id, { directMessageSettings: { ...input } });
      return needViewer(context);
    },
    markNotificationsAsSeen(_, { input: { ids } }, context) {
      const { db, world } = context;
      const { id: viewerId } = needViewer(context);
      return ids
        .flatMap((id) => db.notifications.get(id) ?? [])
        .filter(({ userId, seenTime }) => userId === viewerId && seenTime === null)
        .map(({ id }) => db.notifications.update(id, { seenTime: world.now() }));
    },
  },

  Notification: payloads,

  User: {
    canDirectMessage: ({ id }, _, { world, viewer }) => viewer !== null && canMessage(world, viewer.id, id),
    directMessageBlockedBy: ({ id }, _, { db, viewer }) =>
      (viewer && db.users.get(findBlocker(db, viewer.id, id))) ?? null,
    directMessageReportedBy: ({ id }, _, { db, viewer }) =>
      (viewer && db.users.get(findReporter(db, viewer.id, id))) ?? null,
  },
};

export const receivers: Receivers = {
  /** With the own id a user follows all own messages, with another id those between the two. */
  directMessageSent({ senderId, recipientId }, { input: { userId } }, { viewer }) {
    const people = [senderId, recipientId];
    return viewer !== null && userId != null && people.includes(viewer.id) && people.includes(userId);
  },
  newNotification: ({ userId }, _args, { viewer }) => userId === viewer?.id,
  removeNotification: ({ userId }, _args, { viewer }) => userId === viewer?.id,
};
