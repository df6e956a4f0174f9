import type { Backend, Tables } from "../../backend/backend.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import type { Span } from "../../backend/table.ts";
import { day } from "../../backend/time.ts";
import type { SubscribeInput } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import {
  billingPeriod,
  findDefaultCard,
  getNextPeriod,
  getSubscriptionStatusAfterPayment,
  isSubscriptionActive,
} from "../booking/payments.ts";
import type { MemberSubscriptionRow } from "./records.ts";

type Plan = Readonly<MemberSubscriptionRow>;
type User = Readonly<UserRow>;

const trialPeriod = 14 * day;

/** How many members can be added to a group plan in one billing period. */
const maxGroupAdditions = 10;

const findOwnPlan = (db: Tables, userId: number | null | undefined): Plan | undefined =>
  db.memberSubscriptions.findBy("userId", userId).find(isSubscriptionActive);

/** Returns the user's current plan: their own, or that of their group's manager. */
export const findPlan = (db: Tables, userId: number): Plan | undefined =>
  findOwnPlan(db, userId) ?? findOwnPlan(db, db.users.get(userId)?.groupManagerId);

/** Returns the user's plan if its first payment failed. */
export const findUnpaidPlan = (db: Tables, userId: number): Plan | undefined =>
  db.memberSubscriptions.findBy("userId", userId).find(({ status }) => status === "incomplete");

/** Returns the members of the group plan that the user manages. */
export const listDependents = (db: Tables, managerId: number): User[] =>
  db.users.findBy("groupManagerId", managerId);

export const isGroupManager = (db: Tables, userId: number): boolean =>
  findOwnPlan(db, userId)?.plan === "LEGACY";

/** Starts a plan, with a trial if the member hasn't had one yet. Even a trial requires a valid card. */
export const subscribeToPlan = (
  { db, now }: Backend,
  member: User,
  { plan, instructorId }: SubscribeInput,
) => {
  if (findPlan(db, member.id)) rejectRequest("User already has active subscription");
  if (plan !== "VIRTUAL" && plan !== "VIRTUAL_PLUS_VENUE") rejectRequest("Invalid plan selected");
  const card = findDefaultCard(db, member.id) ?? rejectRequest("User has no default payment method");
  const status = getSubscriptionStatusAfterPayment(db, member, card.id);
  const isPaid = status === "active";
  const isTrial = !member.hasTrialedPreviously;
  if (isPaid) db.users.update(member.id, { hasTrialedPreviously: true });
  const unpaid = findUnpaidPlan(db, member.id);
  if (unpaid) db.memberSubscriptions.delete(unpaid.id);
  db.memberSubscriptions.insert({
    userId: member.id,
    plan,
    status: isPaid && isTrial ? "trialing" : status,
    hasVenueAccess: isPaid && plan === "VIRTUAL_PLUS_VENUE",
    hasVirtualAccess: isPaid,
    cancelsAtPeriodEnd: false,
    nextBillingDate: now() + (isTrial ? trialPeriod : billingPeriod),
    referringInstructorId: db.instructors.get(instructorId)?.id ?? null,
  });
};

/** Ends a plan. The members of a group plan leave the group, so that they can buy their own plans. */
const endPlan = (db: Tables, { id, userId, plan }: Plan) => {
  db.memberSubscriptions.update(id, { status: "canceled" });
  if (plan !== "LEGACY") return;
  for (const dependent of listDependents(db, userId)) db.users.update(dependent.id, { groupManagerId: null });
  db.users.update(userId, { legacyPlanSize: null });
};

/** Cancels the member's plan. It ends with the billing period, or right away if `isImmediate` is set. */
export const cancelPlan = (db: Tables, member: User, isImmediate?: boolean | null) => {
  const plan = findPlan(db, member.id) ?? rejectRequest("User is not a subscriber");
  if (plan.userId !== member.id) rejectRequest("Dependents cannot cancel subscriptions");
  if (plan.plan === "CORPORATE") rejectRequest("User cannot cancel a corporate plan");
  if (isImmediate) endPlan(db, plan);
  else db.memberSubscriptions.update(plan.id, { cancelsAtPeriodEnd: true });
};

/** Charges the plans whose billing date has come, and ends the cancelled ones. */
export const renewPlans = ({ db }: Backend, span: Required<Span>) => {
  for (const plan of db.memberSubscriptions.all(span).filter(isSubscriptionActive)) {
    const { status, endTime } = getNextPeriod(db, { ...plan, endTime: plan.nextBillingDate }, span.to);
    if (status === "canceled") endPlan(db, plan);
    else db.memberSubscriptions.update(plan.id, { status, nextBillingDate: endTime });
  }
};

const requireGroupManager = (db: Tables, manager: User) => {
  if (!isGroupManager(db, manager.id)) rejectAsForbidden();
};

export const addDependent = ({ db, now }: Backend, manager: User, typedEmail: string) => {
  requireGroupManager(db, manager);
  const email = typedEmail.toLowerCase();
  const user =
    db.users.findBy("email", email).find(({ isAnonymous }) => !isAnonymous) ??
    rejectRequest("Dependent not found");
  if (user.groupManagerId !== null || isGroupManager(db, user.id)) {
    rejectRequest("Dependent can NOT be part of another legacy group");
  }
  if (findOwnPlan(db, user.id)) rejectRequest("Dependent can NOT be part of a durez");
  const lastBillingPeriod = { from: now() - billingPeriod };
  if (db.groupAdditions.findBy("managerId", manager.id, lastBillingPeriod).length >= maxGroupAdditions) {
    rejectRequest("Group change limit has been exceeded");
  }
  if (listDependents(db, manager.id).length >= (manager.legacyPlanSize ?? 0)) {
    rejectRequest("All seats of the group plan are taken");
  }
  db.groupAdditions.insert({ managerId: manager.id, createdTime: now() });
  db.users.update(user.id, { groupManagerId: manager.id });
};

export const removeDependent = (db: Tables, manager: User, dependentId: number) => {
  requireGroupManager(db, manager);
  if (db.users.get(dependentId)?.groupManagerId !== manager.id) rejectRequest("Dependent not found");
  db.users.update(dependentId, { groupManagerId: null });
};
