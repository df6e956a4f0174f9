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

/** A member who was added to a group plan. A group can only add a limited number of members per billing period. */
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
