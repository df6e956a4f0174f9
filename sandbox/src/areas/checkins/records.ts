import { defineTable } from "../../backend/table.ts";
import type { CheckinPrivacy } from "../../schema.generated.ts";

export type CheckinRow = {
  id: number;
  userId: number;
  gymId: number;
  /** Null for a drop-in */
  classId: number | null;
  enteredTime: number;
  activityIds: number[];
  moodId: number | null;
  comment: string | null;
  photos: string[];
  taggedUserIds: number[];
  isPublished: boolean;
  /** `isPrivate` follows from it */
  privacy: CheckinPrivacy;
  /** It counts against the monthly visits of the member's plan */
  isPlanVisit: boolean;
};

export type MoodRow = { id: number; name: string; emoji: string };

export type BuddyPassRow = {
  id: number;
  senderId: number;
  /** In E.164 form; the pass belongs to whoever has the number */
  recipientPhoneNumber: string;
  sentTime: number;
  redeemedTime: number | null;
};

export const checkinsTables = () => ({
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
