import { defineTable } from "../../backend/table.ts";
import type { NotificationResolvers } from "../../schema.generated.ts";

/** A conversation between two users. It contains all their messages. */
export type ConversationRow = {
  id: number;
  userIds: [number, number];
  latestMessageId: number;
  latestTime: number;
};

export type DirectMessageRow = {
  id: number;
  conversationId: number;
  senderId: number;
  recipientId: number;
  message: string;
  createdTime: number;
  seenTime: number | null;
};

/** A user who blocked another user's messages. */
export type DirectMessageBlockRow = { id: number; blockerId: number; blockedId: number };

/** A user who reported another user's messages. */
export type DirectMessageReportRow = { id: number; reporterId: number; reportedId: number };

export type NotificationRow = {
  id: number;
  userId: number;
  createdTime: number;
  seenTime: number | null;
  /** Null if the notification says that one of the user's feed entries was reported */
  subject: NotificationSubject | null;
};

/**
 * The record that a notification is about. `field` is the field of the API's `Notification` that returns this
 * record, such as `classReview`. The fields for other records are null.
 */
export type NotificationSubject = { field: keyof typeof notificationTables; id: number };

/**
 * The fields of the API's `Notification` that can return a record, with the table of the record. Fields that
 * `NotificationRow` has itself, such as `seenTime`, need no table.
 */
export const notificationTables = {
  bookedClass: "bookings",
  classCancelled: "classes",
  classReview: "classReviews",
  classUpdated: "classes",
  classUpdatedWithNote: "classUpdateNotes",
  directMessage: "directMessages",
  favoritedInstructor: "follows",
  feedItemComment: "feedItemComments",
  feedItemHighFive: "highFives",
  friendAttendingClass: "bookings",
  friendRequest: "friendRequests",
  group: "groups",
  inPersonReviewReminder: "bookings",
  registeredUser: "users",
  share: "shares",
  subscribedInstructor: "users",
  taggedInFeedItem: "feedItems",
  videoUploadProcessed: "classes",
} as const satisfies Record<Exclude<keyof NotificationResolvers, keyof NotificationRow>, string>;

export type ClassUpdateNoteRow = { id: number; classId: number; note: string };

export type GroupRow = { id: number; name: string; invitedById: number };

export const createMessagesTables = () => ({
  conversations: defineTable<ConversationRow>()("DirectMessageConversation", {
    order: "latestTime",
    by: ["userIds"],
  }),
  directMessages: defineTable<DirectMessageRow>()("DirectMessageRecord", {
    order: "createdTime",
    by: ["conversationId", "recipientId"],
  }),
  directMessageBlocks: defineTable<DirectMessageBlockRow>()("DirectMessageBlock", {
    by: ["blockerId"],
  }),
  directMessageReports: defineTable<DirectMessageReportRow>()("DirectMessageReport", {
    by: ["reporterId"],
  }),
  notifications: defineTable<NotificationRow>()("Notification", { order: "createdTime", by: ["userId"] }),
  classUpdateNotes: defineTable<ClassUpdateNoteRow>()("ClassUpdateNote"),
  groups: defineTable<GroupRow>()("Group"),
});
