import type { StripePlan, StripeSubscriptionStatus } from "../../schema.generated.ts";
import { table } from "../../world/table.ts";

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

export const plansTables = () => ({
  memberSubscriptions: table<MemberSubscriptionRow>()("MemberSubscription", { by: ["userId"] }),
});
