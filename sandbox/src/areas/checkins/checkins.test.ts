import assert from "node:assert/strict";
import { test } from "node:test";
import { createBackend } from "../../backend/backend.ts";
import { day } from "../../backend/time.ts";
import { type DemoAccount, getDemoUserId } from "../accounts/demoAccounts.ts";
import { checkIn, countRemainingBuddyPasses, countRemainingVisits, sendBuddyPass } from "./rules.ts";

const setUp = () => {
  const backend = createBackend("test");
  const { db } = backend;
  const getUser = (account: DemoAccount) => db.users.getOrThrow(getDemoUserId(account));
  const checkInAs = (
    account: DemoAccount,
    gymId: number,
    input: Partial<Parameters<typeof checkIn>[2]> = {},
  ) => checkIn(backend, getUser(account), { gymId, dependentIds: [], onlyDependents: false, ...input });
  /** Adds a venue that nobody has visited yet, so that only the test's own visits count. */
  const addGym = (changes: object) => {
    const { id: _id, ...gym } = db.gyms.getOrThrow(1);
    return db.gyms.insert({ ...gym, isOpen: true, allowFreeCheckins: false, monthlyVisits: 2, ...changes });
  };
  return { backend, db, getUser, checkInAs, addGym };
};

const noVisitsError = { message: "No remaining visits for this location" };

test("members can check in at free venues, and elsewhere until their plan's visits and buddy passes are used up", () => {
  const { backend, db, getUser, checkInAs, addGym } = setUp();
  const gym = addGym({});
  checkInAs("member", gym.id);
  checkInAs("member", gym.id);
  assert.equal(countRemainingVisits(backend, gym, getUser("member").id), 0);
  assert.throws(() => checkInAs("member", gym.id), noVisitsError);
  assert.equal(checkInAs("member", addGym({}).id).isPublished, false);

  checkInAs("newcomer", addGym({ allowFreeCheckins: true }).id);
  checkInAs("newcomer", gym.id);
  const [pass] = db.buddyPasses.findBy("recipientPhoneNumber", getUser("newcomer").phoneNumber);
  assert.ok(pass?.redeemedTime);
  assert.throws(() => checkInAs("newcomer", gym.id), noVisitsError);
  assert.throws(() => checkInAs("member", addGym({ isOpen: false }).id), /closed/);
});

test("a group can only check in if there are enough spots and visits for everybody", () => {
  const { backend, db, getUser, checkInAs, addGym } = setUp();
  const { id: gymId } = addGym({ monthlyVisits: 1 });
  const dependentIds = db.users.findBy("groupManagerId", getUser("manager").id).map(({ id }) => id);
  const [firstId, secondId] = dependentIds;
  assert.ok(firstId && secondId);
  const { id: _id, ...anyClass } = db.classes.getOrThrow(1);
  const row = db.classes.insert({
    ...anyClass,
    gymId,
    startTime: backend.now(),
    isCancelled: false,
    hasLimitedCapacity: true,
    totalCapacity: 2,
  });
  const addBooking = (userId: number) =>
    db.bookings.insert({ classId: row.id, userId, createdTime: 1, calendarEventId: null, paidAmount: null });
  addBooking(getUser("manager").id);
  addBooking(getUser("staff").id);

  const classFullError = { message: "Bummer – looks like this class is already full!" };
  assert.throws(() => checkInAs("manager", gymId, { classId: row.id, dependentIds }), classFullError);
  assert.equal(db.checkins.findBy("gymId", gymId).length, 0);
  assert.equal(checkInAs("manager", gymId, { classId: row.id }).classId, row.id);

  assert.throws(() => checkInAs("manager", gymId, { dependentIds }), noVisitsError);
  const visit = checkInAs("manager", gymId, { dependentIds: [firstId], onlyDependents: true });
  assert.equal(visit.userId, firstId);
  assert.throws(() => checkInAs("manager", gymId, { onlyDependents: true }), /Choose who/);
  assert.throws(() => checkInAs("member", gymId, { dependentIds: [secondId] }), /not allowed/);
});

test("buddy passes can only be sent to people without a plan, and members get new ones every month", () => {
  const { backend, getUser } = setUp();
  const member = getUser("member");
  assert.throws(() => sendBuddyPass(backend, member, getUser("manager").phoneNumber ?? ""), {
    message: "This person already has a quorvale subscription",
  });
  while (countRemainingBuddyPasses(backend, member.id) > 0) sendBuddyPass(backend, member, "415 555 0123");
  assert.throws(() => sendBuddyPass(backend, member, "415 555 0123"), /no buddy passes left/);
  backend.moveClock(31 * day);
  assert.ok(countRemainingBuddyPasses(backend, member.id) > 0);
});
