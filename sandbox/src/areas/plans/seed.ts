import type { SeedContext } from "../../backend/seedContext.ts";
import { day } from "../../backend/time.ts";
import type { StripePlan } from "../../schema.generated.ts";
import { getDemoUserId, isDemoUser } from "../accounts/demoAccounts.ts";
import type { MemberSubscriptionRow } from "./records.ts";

const commonPlans: StripePlan[] = ["VIRTUAL", "VIRTUAL_PLUS_VENUE", "VIRTUAL_PLUS_VENUE", "PRO"];

/** Possible states of the seeded plans. Most are empty objects, which stand for a normal active plan. */
const states: Partial<MemberSubscriptionRow>[] = [
  ...Array.from({ length: 8 }, () => ({})),
  { cancelsAtPeriodEnd: true },
  { status: "trialing" },
  { status: "past_due" },
];

export const seedPlans = ({ db, now, random }: SeedContext) => {
  const addPlan = (userId: number, plan: StripePlan, state: Partial<MemberSubscriptionRow> = {}) => {
    db.users.update(userId, { hasBillingAccount: true, hasTrialedPreviously: true });
    db.memberSubscriptions.insert({
      userId,
      plan,
      status: "active",
      hasVenueAccess: plan !== "VIRTUAL",
      hasVirtualAccess: true,
      cancelsAtPeriodEnd: false,
      nextBillingDate: now + random.integer(2, 12) * day,
      referringInstructorId: null,
      ...state,
    });
  };
  const addGroupPlan = (managerId: number, seats: number, dependentIds: number[]) => {
    addPlan(managerId, "LEGACY");
    db.users.update(managerId, { legacyPlanSize: seats });
    for (const id of dependentIds) db.users.update(id, { groupManagerId: managerId });
  };

  const others = db.users.all().flatMap(({ id }) => (isDemoUser(id) ? [] : id));
  const [otherManagerId = 0, ...otherDependentIds] = others.splice(-4);
  addGroupPlan(getDemoUserId("manager"), 5, others.splice(-3));
  addGroupPlan(otherManagerId, 3, otherDependentIds);
  addPlan(getDemoUserId("member"), "VIRTUAL_PLUS_VENUE");
  addPlan(getDemoUserId("staff"), "CORPORATE");

  for (const id of others) {
    if (random.chance(0.5)) addPlan(id, random.pick(commonPlans), random.pick(states));
    else if (random.chance(0.2)) {
      addPlan(id, random.pick(commonPlans), {
        status: "canceled",
        nextBillingDate: now - random.integer(1, 200) * day,
      });
    }
  }
};
