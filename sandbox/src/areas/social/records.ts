import { defineTable } from "../../backend/table.ts";
import type { FriendRequestStatus } from "../../schema.generated.ts";

/** A friendship between two users. */
export type FriendshipRow = { id: number; userIds: [number, number]; createdTime: number };

export type FriendRequestRow = {
  id: number;
  senderId: number;
  recipientId: number;
  status: FriendRequestStatus;
  createdTime: number;
};

/** An entry in the feed: a published check-in, or a class that a user shared. */
export type FeedItemRow = {
  id: number;
  /** The user who checked in or shared the class */
  userId: number;
  checkinId: number | null;
  shareId: number | null;
  /** The venue where the user checked in; null if the user shared a class */
  gymId: number | null;
  createdTime: number;
  isReported: boolean;
};

export type ShareRow = { id: number; classId: number; comment: string | null; sharerId: number };

export type FeedItemCommentRow = {
  id: number;
  feedItemId: number;
  userId: number;
  comment: string;
  createdTime: number;
};

export type HighFiveRow = { id: number; feedItemId: number; userId: number };

export const createSocialTables = () => ({
  friendships: defineTable<FriendshipRow>()("Friendship", { by: ["userIds"] }),
  friendRequests: defineTable<FriendRequestRow>()("FriendRequestRecord", { by: ["senderId", "recipientId"] }),
  feedItems: defineTable<FeedItemRow>()("FeedItem", {
    order: "createdTime",
    by: ["userId", "gymId", "checkinId"],
  }),
  shares: defineTable<ShareRow>()("Share"),
  feedItemComments: defineTable<FeedItemCommentRow>()("FeedItemComment", {
    order: "createdTime",
    by: ["feedItemId", "userId"],
  }),
  highFives: defineTable<HighFiveRow>()("HighFive", { by: ["feedItemId"] }),
});
