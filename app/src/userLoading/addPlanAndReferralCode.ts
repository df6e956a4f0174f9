import { VIP_PLANS } from "@quorvale/native-components/src/constants";
import type { SignedInUser } from "@quorvale/native-components/src/reduxStore";
import { durezRefcode } from "@quorvale/native-components/src/utilities/codes";

const isPlanId = (id: string): id is keyof typeof VIP_PLANS => Object.hasOwn(VIP_PLANS, id);

/**
 * Adds the user's legacy plan and referral code. The server only sends the id of the plan and the user's
 * group.
 */
export const addPlanAndReferralCode = <User extends SignedInUser>(user: User): User => {
  const { durez, id, stripePlanId } = user;
  const currentPlan = stripePlanId && isPlanId(stripePlanId) ? { ...VIP_PLANS[stripePlanId] } : null;
  if (!durez || id == null) return { ...user, currentPlan };
  return { ...user, currentPlan, durez: { ...durez, refcode: durezRefcode.encode(durez.id, id) } };
};
