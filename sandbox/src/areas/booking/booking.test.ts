/*
 * Tests booking, guest purchases, stored cards and tips by calling the rules directly, without
 * going through the resolvers. Each test builds its own backend and adds classes based on a seeded
 * one, so bookings and cards from one test can't affect another. The ids of the test cards decide
 * which payments fail. Most checks pair a rejected request with a count that must stay the same,
 * which shows that a failure leaves nothing behind.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createBackend } from "../../backend/backend.ts";
import { day, hour } from "../../backend/time.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import type { ClassRow } from "../classes/records.ts";
import { classDefaults } from "../classes/scheduling.ts";
import { storeCard } from "./payments.ts";
import {
  bookClass,
  cancelBooking,
  findBooking,
  leaveTip,
  purchaseClass,
  purchaseClassAsGuest,
} from "./rules.ts";

const instructorId = getDemoUserId("instructor");

/**
 * Added classes start as a copy of one of the instructor's seeded classes, then take the defaults,
 * the fixed values and finally the test's changes. The id is set to undefined last, so that the
 * copy doesn't keep the template's id and the table assigns a new one.
 */
const setUp = () => {
  const backend = createBackend("test");
  const { db, now } = backend;
  const [template] = db.classes.findBy("instructorId", instructorId);
  assert.ok(template);
  /** Adds a class for tomorrow, with a drop-in fee and a single spot. */
  const addClass = (changes: Partial<ClassRow> = {}) =>
    db.classes.insert({
      ...template,
      ...classDefaults,
      format: "IN_PERSON",
      dropInPrice: 1500,
      hasLimitedCapacity: true,
      totalCapacity: 1,
      startTime: now() + day,
      endTime: now() + day + hour,
      ...changes,
      id: undefined,
    });
  const member = db.users.getOrThrow(getDemoUserId("member"));
  const manager = db.users.getOrThrow(getDemoUserId("manager"));
  return { backend, db, addClass, member, manager };
};

test("the last spot in a class is sold and charged only once", () => {
  const { backend, db, addClass, member, manager } = setUp();
  const row = addClass();
  const countBookings = () => db.bookings.findBy("classId", row.id).length;

  // The first card has a valid id but its payments fail, while the second id lacks the "pm_"
  // prefix and is rejected before that check. Neither attempt may take the only spot.
  assert.throws(() => purchaseClass(backend, row, member, "pm_card_chargeDeclined"), /declined/);
  assert.throws(() => purchaseClass(backend, row, member, "tok_visa"), /No such token/);
  assert.equal(countBookings(), 0);

  purchaseClass(backend, row, member, "pm_card_visa");
  // The member already has a spot, so the declined card isn't charged.
  purchaseClass(backend, row, member, "pm_card_chargeDeclined");
  // One booking fills the capacity of 1, so another member is turned away even with a working
  // card.
  assert.throws(() => purchaseClass(backend, row, manager, "pm_card_visa"), /class is already full/);
  assert.equal(countBookings(), 1);

  const countNotifications = () =>
    db.notifications.findBy("userId", instructorId).filter(({ subject }) => subject?.field === "bookedClass")
      .length;
  const before = countNotifications();
  cancelBooking(backend, row, member.id);
  // Cancelling must withdraw the instructor's notification as well as free the spot, which the
  // manager's purchase then takes.
  assert.equal(countNotifications(), before - 1);
  purchaseClass(backend, row, manager, "pm_card_visa");
});

test("ineligible bookings are rejected, and booking a class again only updates its calendar event", () => {
  const { backend, db, addClass, member } = setUp();
  const newcomer = db.users.getOrThrow(getDemoUserId("newcomer"));
  const venueClass = addClass({ gymId: 1, instructorId: null, dropInPrice: null });
  // The newcomer has no plan with venue access. Each row breaks one rule, and the message shows
  // which one stopped the booking; the cancelled class has no fee, and the live stream ended at
  // time 1, long ago.
  const rejectedCases = [
    [venueClass, /venue access/],
    [addClass(), /drop-in fee/],
    [addClass({ dropInPrice: null, isCancelled: true }), /cancelled/],
    [addClass({ format: "LIVE_STREAM", liveStreamEndTime: 1 }), /over/],
  ] as const;
  for (const [row, message] of rejectedCases)
    assert.throws(() => bookClass(backend, row, newcomer, null), { message });

  // The first call books without a calendar event, the second adds one, and the third passes
  // undefined, which must leave it alone. The class has a single spot, so the repeats also show
  // that an existing booking is found before the capacity is checked.
  bookClass(backend, venueClass, member, undefined);
  bookClass(backend, venueClass, member, "event-1");
  bookClass(backend, venueClass, member, undefined);
  assert.equal(findBooking(db, venueClass.id, member.id)?.calendarEventId, "event-1");
});

test("a guest's booking goes to the account with the phone number, which is only created if the booking succeeds", () => {
  const { backend, db, addClass, member } = setUp();
  const row = addClass({ totalCapacity: 2 });
  const guest = {
    id: row.id,
    paymentMethodId: "pm_card_visa",
    email: "gina@example.com",
    firstname: "Gina",
    lastname: "Guest",
    phoneNumber: "(415) 555-0199",
    shouldSendVerificationCode: true,
  };
  const total = db.users.size;
  // Stores a card for the member, so that the last rejected case can try to pay with a card that
  // belongs to somebody else.
  storeCard(db, member, "pm_card_visa", true);
  const rejectedCases = [
    [{ phoneNumber: "12" }, "Invalid phoneNumber provided"],
    [{ email: "gina" }, "Invalid email provided"],
    [{ paymentMethodId: "pm_card_chargeDeclined" }, "Your card was declined"],
    [{ paymentMethodId: `pm_card_visa_${member.id}` }, `No such token: pm_card_visa_${member.id}`],
  ] as const;
  for (const [changes, message] of rejectedCases) {
    assert.throws(() => purchaseClassAsGuest(backend, row, { ...guest, ...changes }), { message });
  }
  // All the rejections must come before the guest's account is created.
  assert.equal(db.users.size, total);

  const user = purchaseClassAsGuest(backend, row, guest);
  assert.equal(user.isAnonymous, true);
  assert.equal(db.verificationCodes.findBy("phoneNumber", "+14155550199").length, 1);
  // Repeating the purchase finds the account by its phone number and the booking that it already
  // has, so neither is added twice.
  assert.equal(purchaseClassAsGuest(backend, row, guest).id, user.id);
  const existingUser = purchaseClassAsGuest(backend, row, {
    ...guest,
    phoneNumber: member.phoneNumber ?? "",
  });
  assert.equal(existingUser.id, member.id);
  // Three successful calls leave two bookings, one for the guest and one for the member.
  assert.equal(db.bookings.findBy("classId", row.id).length, 2);
});

test("a member has only one default card, and can store a card whose payments fail", () => {
  const { db, backend, member } = setUp();
  const newcomer = db.users.getOrThrow(getDemoUserId("newcomer"));
  assert.throws(() => storeCard(db, newcomer, "pm_card_visa", true), /User does not have payment account/);
  assert.throws(() => storeCard(db, member, "pm_card_chargeDeclined", true), /declined/);

  // Storing the first card again doesn't add a copy. It takes the default back from the second
  // card, so exactly one default remains.
  for (const id of ["pm_card_amex", "pm_card_chargeCustomerFail", "pm_card_amex"])
    storeCard(db, member, id, true);
  const cards = db.paymentMethods.findBy("userId", member.id);
  assert.deepEqual(
    cards.flatMap(({ id, isDefault }) => (isDefault ? id : [])),
    [`pm_card_amex_${member.id}`],
  );
  const tip = { instructorId, amount: 12.345, paymentMethodId: `pm_card_chargeCustomerFail_${member.id}` };
  assert.throws(() => leaveTip(backend, member, tip), /declined/);
  // The amount is checked before the card, so the message is about the minimum even though this
  // card would fail too.
  assert.throws(() => leaveTip(backend, member, { ...tip, amount: 2.99 }), /at least/);
  // 12.345 dollars rounds to 1235 cents, which is 12.35. The card works without having been stored
  // first.
  assert.equal(leaveTip(backend, member, { ...tip, paymentMethodId: "pm_card_visa" }).amount, 12.35);
});
