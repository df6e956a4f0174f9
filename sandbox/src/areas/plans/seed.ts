import type { StripePlan } from "../../schema.generated.ts";
import { day, type Seeding } from "../../world/seeding.ts";
import { demoUserId } from "../accounts/demoAccounts.ts";

export const seedPlans = ({ db, now, random }: Seeding) => {
  const addPlan = (userId: number, plan: StripePlan) => {
    db.users.update(userId, { hasBillingAccount: true, hasTrialedPreviously: true });
    db.memberSubscriptions.insert({
      userId,
      plan,
      status: "active",
      hasVenueAccess: plan !== "VIRTUAL",
      hasVirtualAccess: true,
      cancelsAtPeriodEnd: false,
      nextBillingDate: now + random.integer(2, 28) * day,
      referringInstructorId: null,
    });
  };

  const managerId = demoUserId("manager");
  addPlan(demoUserId("member"), "VIRTUAL_PLUS_VENUE");
  addPlan(managerId, "LEGACY");
  addPlan(demoUserId("staff"), "CORPORATE");

  const others = db.users.all().filter(({ id }) => id > demoUserId("staff"));
  const dependents = others.slice(-3);
  db.users.update(managerId, { legacyPlanSize: 5 });
  for (const { id } of dependents) db.users.update(id, { groupManagerId: managerId });
  for (const { id } of others.slice(0, -3)) {
    if (random.chance(0.5))
      addPlan(id, random.pick(["VIRTUAL", "VIRTUAL_PLUS_VENUE", "VIRTUAL_PLUS_VENUE", "PRO"]));
  }
};
