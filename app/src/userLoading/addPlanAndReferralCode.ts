import { VIP_PLANS } from "@quorvale/native-components/src/constants";
import type { SignedInUser } from "@quorvale/native-components/src/reduxStore";
import { durezRefcode } from "@quorvale/native-components/src/utilities/codes";

const isPlanId = (id: string): id is keyof typeof VIP_PLANS => Object.hasOwn(VIP_PLANS, id);

/**
 * Adds what the app can derive from the profile itself: the legacy plan with the profile's plan id, and the group's referral
 * code.
 */
export const addPlanAndReferralCode = <User extends SignedInUser>(user: User): User => {
  const { durez, id, stripePlanId } = user;
  const currentPlan = stripePlanId && isPlanId(stripePlanId) ? { ...VIP_PLANS[stripePlanId] } : null;
  if (!durez || id == null) return { ...user, currentPlan };
  return { ...user, currentPlan, durez: { ...durez, refcode: durezRefcode.encode(durez.id, id) } };
};
