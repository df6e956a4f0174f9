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

/** The addition of a member to a group plan. The number of additions per billing period is limited. */
export type GroupAdditionRow = { id: number; managerId: number; createdTime: number };

export const createPlansTables = () => ({
  memberSubscriptions: defineTable<MemberSubscriptionRow>()("MemberSubscription", {
    order: "nextBillingDate",
    by: ["userId"],
  }),
  groupAdditions: defineTable<GroupAdditionRow>()("GroupAddition", {
    order: "createdTime",
    by: ["managerId"],
  }),
});
