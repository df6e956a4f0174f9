import { defineTable } from "../../backend/table.ts";

/** All messages between two users. */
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

/** One user keeps another's messages away. */
export type DirectMessageBlockRow = { id: number; blockerId: number; blockedId: number };

/** One user reported another's messages. */
export type DirectMessageReportRow = { id: number; reporterId: number; reportedId: number };

export type NotificationRow = {
  id: number;
  userId: number;
  createdTime: number;
  seenTime: number | null;
  /** Null when an entry of the user was reported */
  subject: NotificationSubject | null;
};

/** The one field of `Notification` that is set, and the id of the record behind it. */
export type NotificationSubject = { field: keyof typeof notificationTables; id: number };

/** In which table the record behind each kind of notification lies. */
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
} as const;

export type ClassUpdateNoteRow = { id: number; classId: number; note: string };

export type GroupRow = { id: number; name: string; invitedById: number };

export const messagesTables = () => ({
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
