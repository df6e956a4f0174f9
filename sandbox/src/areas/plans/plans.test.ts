/*
 * Tests the life of a plan from subscription to its end, for a single member and for a group. Each
 * test creates its own backend and calls the rules directly, without resolvers. Time passes only
 * through `moveClock`, which also triggers the renewals, so the steps build on each other and
 * their order matters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createBackend } from "../../backend/backend.ts";
import { day } from "../../backend/time.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import { storeCard } from "../booking/payments.ts";
import { addDependent, cancelPlan, findPlan, removeDependent, subscribeToPlan } from "./rules.ts";

const setUp = () => {
  const backend = createBackend("test");
  const { db } = backend;
  const getUser = (account: Parameters<typeof getDemoUserId>[0]) =>
    db.users.getOrThrow(getDemoUserId(account));
  return { backend, db, getUser, newcomer: getUser("newcomer"), manager: getUser("manager") };
};

test("a member's first plan starts with a trial, and plans renew every month until they are cancelled", () => {
  const { backend, db, newcomer } = setUp();
  const plan = "VIRTUAL_PLUS_VENUE";
  // Without a current plan both values are undefined, which is how the test recognizes that a plan
  // has ended.
  const getPlanState = () => {
    const { status, cancelsAtPeriodEnd } = findPlan(db, newcomer.id) ?? {};
    return [status, cancelsAtPeriodEnd];
  };
  assert.throws(() => cancelPlan(db, newcomer, false), { message: "User is not a subscriber" });
  assert.throws(() => subscribeToPlan(backend, newcomer, { plan }), /default payment method/);
  db.users.update(newcomer.id, { hasBillingAccount: true });
  storeCard(db, newcomer, "pm_card_visa", true);
  assert.throws(() => subscribeToPlan(backend, newcomer, { plan: "PRO" }), {
    message: "Invalid plan selected",
  });

  subscribeToPlan(backend, newcomer, { plan });
  assert.deepEqual(getPlanState(), ["trialing", false]);
  assert.throws(() => subscribeToPlan(backend, newcomer, { plan }), {
    message: "User already has active subscription",
  });
  cancelPlan(db, newcomer);
  assert.deepEqual(getPlanState(), ["trialing", true]);
  cancelPlan(db, newcomer, true);
  assert.deepEqual(getPlanState(), [undefined, undefined]);

  // The trial was used up by the first subscription, even though that one was cancelled early, so
  // the second plan is active and paid at once.
  subscribeToPlan(backend, newcomer, { plan });
  assert.deepEqual(getPlanState(), ["active", false]);
  // One move of the clock spans several billing periods. The next date has to lie ahead by at most
  // 30 days, which shows that all the periods in between were renewed.
  backend.moveClock(100 * day);
  const nextBillingDate = findPlan(db, newcomer.id)?.nextBillingDate ?? 0;
  assert.ok(nextBillingDate > backend.now() && nextBillingDate <= backend.now() + 30 * day);
  // The new default card fails only at the next renewal. The plan is then past due but still
  // counts as current, so it can be cancelled below.
  storeCard(db, newcomer, "pm_card_chargeCustomerFail", true);
  backend.moveClock(30 * day);
  assert.deepEqual(getPlanState(), ["past_due", false]);

  cancelPlan(db, newcomer, false);
  assert.deepEqual(getPlanState(), ["past_due", true]);
  backend.moveClock(30 * day);
  assert.deepEqual(getPlanState(), [undefined, undefined]);
});

test("only the manager can change a group plan, and cancelling it ends the plan for all members", () => {
  const { backend, db, getUser, newcomer, manager } = setUp();
  const [dependent] = db.users.findBy("groupManagerId", manager.id);
  assert.ok(dependent && newcomer.email);
  // Each address fails at a different check in `addDependent`: no such user, a plan of their own,
  // and a manager they already have.
  const rejectedAdditions = [
    ["", "Dependent not found"],
    [getUser("member").email, "Dependent can NOT be part of a durez"],
    [dependent.email, "Dependent can NOT be part of another legacy group"],
  ] as const;
  for (const [email, message] of rejectedAdditions) {
    assert.throws(() => addDependent(backend, manager, email ?? ""), { message });
  }
  const newcomerEmail = newcomer.email;
  assert.throws(() => addDependent(backend, dependent, newcomerEmail), /not allowed/);
  assert.throws(() => cancelPlan(db, dependent, true), { message: "Dependents cannot cancel subscriptions" });
  assert.throws(() => cancelPlan(db, getUser("staff"), true), {
    message: "User cannot cancel a corporate plan",
  });

  // Removing a dependent frees the seat but keeps the record of the addition. Ten rounds with the
  // same person therefore use up the limit of ten, and the next attempt fails. The upper-case
  // address shows that case is ignored.
  for (let additions = 0; additions < 10; additions++) {
    addDependent(backend, manager, newcomerEmail.toUpperCase());
    assert.equal(findPlan(db, newcomer.id)?.plan, "LEGACY");
    removeDependent(db, manager, newcomer.id);
  }
  assert.equal(findPlan(db, newcomer.id), undefined);
  assert.throws(() => addDependent(backend, manager, newcomerEmail), {
    message: "Group change limit has been exceeded",
  });

  cancelPlan(db, manager, true);
  assert.equal(findPlan(db, dependent.id), undefined);
  // `dependent` was read before the cancellation, so this check relies on updates reaching rows
  // that were already handed out.
  assert.equal(dependent.groupManagerId, null);
});
