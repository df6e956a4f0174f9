import { defineTable } from "../../backend/table.ts";
import type { StripePlan, StripeSubscriptionStatus } from "../../schema.generated.ts";

export type MemberSubscriptionRow = {
  id: number;
  userId: number;
  plan: StripePlan;
  status: StripeSubscriptionStatus;
  hasVenueAccess: boolean;
  hasVirtualAccess: boolean;
  cancelsAtPeriodEnd: boolean;
  nextBillingDate: number;
  /** The instructor who referred the member */
  referringInstructorId: number | null;
};

/** A group plan took a member in: how often it may is limited. */
export type GroupAdditionRow = { id: number; managerId: number; createdTime: number };

export const plansTables = () => ({
  memberSubscriptions: defineTable<MemberSubscriptionRow>()("MemberSubscription", {
    order: "nextBillingDate",
    by: ["userId"],
  }),
  groupAdditions: defineTable<GroupAdditionRow>()("GroupAddition", {
    order: "createdTime",
    by: ["managerId"],
  }),
});
