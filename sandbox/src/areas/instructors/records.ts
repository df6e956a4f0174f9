import { defineTable } from "../../backend/table.ts";
import type { PayoutAccountCountryCode, StripeSubscriptionStatus } from "../../schema.generated.ts";

export type InstructorRow = {
  /** The id of the instructor's user */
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
  /** Null counts as 8 */
  noRefundWindowHours: number | null;
  directMessageSettings: DirectMessageSettings;
};

/** Who may message the instructor. One rule that holds is enough. */
export type DirectMessageSettings = {
  includeEveryone: boolean;
  includeFollowers: boolean;
  includeSubscribers: boolean;
  includeConversations: boolean;
  includeInPersonAttendees: boolean;
  includeLiveStreamAttendees: boolean;
};

/** A member who follows an instructor. Says nothing of paying. */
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
  /** Cents a month */
  price: number;
  /** Null while it is the first price */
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

/** A way into the pages on which an instructor sets up payouts. */
export type PayoutLinkRow = {
  /** A secret: it stands in the link's address */
  id: string;
  instructorId: number;
  refreshUrl: string;
  returnUrl: string;
  expiresTime: number;
};

export const instructorsTables = () => ({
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
