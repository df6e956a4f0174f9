import { defineTable } from "../../backend/table.ts";
import type { PayoutAccountCountryCode, StripeSubscriptionStatus } from "../../schema.generated.ts";

export type InstructorRow = {
  /** The same as the instructor's user id */
  id: number;
  urlSlug: string;
  bio: string | null;
  activityIds: number[];
  instagramUsername: string | null;
  integratedWithInstagram: boolean;
  adminRating: number | null;
  isApproved: boolean;
  approvedTime: number | null;
  isReadyForReview: boolean;
  hasValidPayoutAccount: boolean;
  payoutCountry: PayoutAccountCountryCode | null;
  /** Null means the default of 8 hours */
  noRefundWindowHours: number | null;
  directMessageSettings: DirectMessageSettings;
};

/** Who can message the instructor. Members only have to belong to one of the selected groups. */
export type DirectMessageSettings = {
  includeEveryone: boolean;
  includeFollowers: boolean;
  includeSubscribers: boolean;
  includeConversations: boolean;
  includeInPersonAttendees: boolean;
  includeLiveStreamAttendees: boolean;
};

/** A member who follows an instructor. Following needs no paid subscription. */
export type FollowRow = { id: number; userId: number; instructorId: number; createdTime: number };

export type InstructorReviewRow = {
  id: number;
  instructorId: number;
  userId: number;
  rating: number;
  comment: string;
  createdTime: number;
};

export type InstructorProductRow = {
  id: number;
  instructorId: number;
  name: string;
  /** Cents per month */
  price: number;
  /** Null if the price has never changed */
  priceChangedTime: number | null;
};

export type InstructorSubscriptionRow = {
  id: number;
  instructorProductId: number;
  userId: number;
  status: StripeSubscriptionStatus;
  cancelsAtPeriodEnd: boolean;
  currentPeriodEndTime: number;
  subscribedAtTime: number;
};

/** A link to the pages on which an instructor sets up payouts. */
export type PayoutLinkRow = {
  /** Secret: whoever knows this id can open the pages */
  id: string;
  instructorId: number;
  refreshUrl: string;
  returnUrl: string;
  expiresTime: number;
};

export const createInstructorsTables = () => ({
  instructors: defineTable<InstructorRow>()("Instructor", { by: ["urlSlug", "activityIds"] }),
  follows: defineTable<FollowRow>()("InstructorFavorite", {
    order: "createdTime",
    by: ["userId", "instructorId"],
  }),
  instructorReviews: defineTable<InstructorReviewRow>()("InstructorReview", {
    by: ["userId", "instructorId"],
  }),
  instructorProducts: defineTable<InstructorProductRow>()("InstructorProduct", { by: ["instructorId"] }),
  instructorSubscriptions: defineTable<InstructorSubscriptionRow>()("InstructorSubscription", {
    order: "currentPeriodEndTime",
    by: ["userId", "instructorProductId"],
  }),
  payoutLinks: defineTable<PayoutLinkRow>()("PayoutLink", { order: "expiresTime" }),
});
