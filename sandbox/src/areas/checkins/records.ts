import { defineTable } from "../../backend/table.ts";
import type { CheckinPrivacy } from "../../schema.generated.ts";

export type CheckinRow = {
  id: number;
  userId: number;
  gymId: number;
  /** Null for a visit without a class */
  classId: number | null;
  enteredTime: number;
  activityIds: number[];
  moodId: number | null;
  comment: string | null;
  photos: string[];
  taggedUserIds: number[];
  isPublished: boolean;
  /** Who can see the check-in, unless the member is private; the API derives `isPrivate` and `privacy` from it */
  privacy: CheckinPrivacy;
  /** Whether the visit counts towards the monthly limit of the member's plan */
  isPlanVisit: boolean;
};

export type MoodRow = { id: number; name: string; emoji: string };

export type BuddyPassRow = {
  id: number;
  senderId: number;
  /** In E.164 format. The recipient may not have an account yet */
  recipientPhoneNumber: string;
  sentTime: number;
  redeemedTime: number | null;
};

export const createCheckinsTables = () => ({
  checkins: defineTable<CheckinRow>()("Checkin", {
    order: "enteredTime",
    by: ["userId", "gymId", "classId", "taggedUserIds"],
  }),
  moods: defineTable<MoodRow>()("Mood"),
  buddyPasses: defineTable<BuddyPassRow>()("BuddyPass", {
    order: "sentTime",
    by: ["senderId", "recipientPhoneNumber"],
  }),
});
