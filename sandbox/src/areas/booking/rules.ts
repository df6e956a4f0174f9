/*
 * Decides who can book, buy, cancel and tip, and records the result. Free bookings, member
 * purchases and guest purchases check the class and the payment in their own way, then meet in one
 * function that inserts the booking, notifies people and publishes the change. That function
 * checks nothing itself, so the checks have to run before it. Cancelling undoes the same steps.
 * Requests are rejected before rows are written, so a failed one leaves no booking, tip or guest
 * account.
 */
import type { Backend, Tables } from "../../backend/backend.ts";
import { rejectRequest } from "../../backend/rejections.ts";
import type { LeaveTipInput, PurchaseClassAsGuestInput } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import { addUser, findUserByPhoneNumber, parsePersonalData, sendCode } from "../accounts/rules.ts";
import type { ClassRow } from "../classes/records.ts";
import { getClassStatus, isLiveNow } from "../classes/rules.ts";
import { notify, withdrawNotification } from "../messages/rules.ts";
import { findPlan } from "../plans/rules.ts";
import { listFriendIds } from "../social/rules.ts";
import { requireChargeableCard, requireChargeableMemberCard } from "./payments.ts";
import type { BookingRow, TipRow } from "./records.ts";

type Booking = Readonly<BookingRow>;
type Class = Readonly<ClassRow>;
type User = Readonly<UserRow>;

export const findBooking = (db: Tables, classId: number, userId: number | undefined): Booking | undefined =>
  db.bookings.findBy("classId", classId).find((booking) => booking.userId === userId);

/** Returns whether a class can have a drop-in fee. Only in-person classes outside the venues can. */
const canHaveDropInFee = ({ gymId, format }: Class): boolean => gymId === null && format === "IN_PERSON";

/**
 * A booking takes one spot, and the class is full once the count reaches the capacity: with a
 * capacity of 1, the second booking is rejected. A class without limited capacity, or with a null
 * capacity, never fills up.
 */
const requireBookableClass = ({ db, now }: Backend, row: Class) => {
  if (!row.isActive || row.isCancelled) rejectRequest("This class was cancelled");
  if (getClassStatus(row, now()) === "AFTER") rejectRequest("This class is over");
  const usedCapacity = db.bookings.findBy("classId", row.id).length;
  if (row.hasLimitedCapacity && row.totalCapacity !== null && usedCapacity >= row.totalCapacity)
    rejectRequest("This class is already full");
};

type NewBooking = { userId: number; calendarEventId?: string | null; paidAmount?: number | null };

/**
 * Callers must have checked that the member has no booking yet and that the class can be booked,
 * because nothing here prevents duplicates or overbooking.
 */
const createBooking = (
  backend: Backend,
  row: Class,
  { userId, calendarEventId = null, paidAmount = null }: NewBooking,
): Booking => {
  const { db } = backend;
  const createdTime = backend.now();
  const booking = db.bookings.insert({ classId: row.id, userId, createdTime, calendarEventId, paidAmount });
  // Nobody is notified if the class has no instructor, or if instructors book their own class.
  if (row.instructorId !== null && row.instructorId !== userId) {
    notify(backend, row.instructorId, { field: "bookedClass", id: booking.id });
  }
  // Only friends who have a booking for this same class hear about it.
  for (const friendId of listFriendIds(db, userId)) {
    if (findBooking(db, row.id, friendId))
      notify(backend, friendId, { field: "friendAttendingClass", id: booking.id });
  }
  backend.publish("classScheduledAttendeesUpdated", row);
  return booking;
};

/** Books a class that is free or included in the member's plan. */
export const bookClass = (
  backend: Backend,
  row: Class,
  member: User,
  calendarEventId: string | null | undefined,
) => {
  const { db } = backend;
  const booking = findBooking(db, row.id, member.id);
  // A repeated request doesn't book again or run the checks below, so it also works when the class
  // is full. An undefined event id keeps the stored one, while null clears it.
  if (booking) {
    if (calendarEventId !== undefined) db.bookings.update(booking.id, { calendarEventId });
    return;
  }
  requireBookableClass(backend, row);
  if (row.gymId !== null && !findPlan(db, member.id)?.hasVenueAccess) {
    rejectRequest("This class needs a plan with venue access");
  }
  // A price of 0 or null counts as no fee. A price on a class that can't have a drop-in fee is
  // ignored, so such a class can still be booked here.
  if (canHaveDropInFee(row) && row.dropInPrice) rejectRequest("This class has a drop-in fee");
  createBooking(backend, row, { userId: member.id, calendarEventId });
};

/**
 * Cancelling without a booking does nothing, even if the class is over. With a booking, it is
 * rejected once the class has ended.
 */
export const cancelBooking = (backend: Backend, row: Class, userId: number) => {
  const { db } = backend;
  const booking = findBooking(db, row.id, userId);
  if (!booking) return;
  if (getClassStatus(row, backend.now()) === "AFTER") rejectRequest("This class is over");
  if (row.instructorId !== null) {
    withdrawNotification(backend, row.instructorId, { field: "bookedClass", id: booking.id });
  }
  // Goes through all friends, not just those with a booking now, because a friend who was notified
  // may have cancelled since.
  for (const friendId of listFriendIds(db, userId)) {
    withdrawNotification(backend, friendId, { field: "friendAttendingClass", id: booking.id });
  }
  db.bookings.delete(booking.id);
  backend.publish("classScheduledAttendeesUpdated", row);
};

const requirePurchasableClass = (backend: Backend, row: Class) => {
  if (!canHaveDropInFee(row)) rejectRequest("This class has no drop-in fee");
  requireBookableClass(backend, row);
};

/**
 * Sells a spot in a class. A member who already has a spot isn't charged again, for example after a double
 * tap.
 */
export const purchaseClass = (backend: Backend, row: Class, member: User, paymentMethodId: string) => {
  if (findBooking(backend.db, row.id, member.id)) return;
  requirePurchasableClass(backend, row);
  requireChargeableMemberCard(backend.db, member, paymentMethodId);
  createBooking(backend, row, { userId: member.id, paidAmount: row.dropInPrice });
};

/**
 * Sells a spot in a class to somebody who isn't signed in. The booking belongs to the account with the same
 * phone number, or to a new guest account.
 */
export const purchaseClassAsGuest = (
  backend: Backend,
  row: Class,
  input: PurchaseClassAsGuestInput,
): User => {
  const { db } = backend;
  const personalData = parsePersonalData(input);
  const owner = findUserByPhoneNumber(db, personalData.phoneNumber);
  const isBooked = owner && findBooking(db, row.id, owner.id);
  // An account that is already booked skips the checks on the class and the card, since nothing is
  // sold again.
  if (!isBooked) {
    requirePurchasableClass(backend, row);
    // Passing null as the user means that a card stored by any member is rejected, even if the
    // phone number belongs to that member.
    requireChargeableCard(db, null, input.paymentMethodId);
  }
  // The phone number decides which account is used, not the email. If another account has the
  // email, a new guest account is created without one.
  const isEmailTaken = db.users.findBy("email", personalData.email).length > 0;
  const guest =
    owner ??
    addUser(backend, { ...personalData, email: isEmailTaken ? null : personalData.email, isAnonymous: true });
  if (!isBooked) createBooking(backend, row, { userId: guest.id, paidAmount: row.dropInPrice });
  // Codes go only to guest accounts, including on a repeated purchase; a full account with this
  // number gets none.
  if (guest.isAnonymous && input.shouldSendVerificationCode) sendCode(db, personalData.phoneNumber);
  return guest;
};

/**
 * In dollars, like the tips themselves.
 */
const minTip = 3;

export const leaveTip = (backend: Backend, member: User, input: LeaveTipInput): Readonly<TipRow> => {
  const { db } = backend;
  const { comment = null, classElapsedSeconds, paymentMethodId } = input;
  const instructor = db.instructors.getOrThrow(input.instructorId);
  const row = input.classId == null ? null : db.classes.getOrThrow(input.classId);
  // Rounds to whole cents before comparing with the minimum, so 2.999 becomes 3 and is accepted,
  // while 2.99 is rejected.
  const amount = Math.round(input.amount * 100) / 100;
  // Written as a negated comparison so that NaN is rejected too; `amount < minTip` would let it
  // through.
  if (!(amount >= minTip)) rejectRequest(`A tip is at least $${minTip}`);
  if (instructor.id === member.id) rejectRequest("Instructors can't tip themselves");
  if (!instructor.hasValidPayoutAccount) rejectRequest("This instructor can't be tipped yet");
  // This also rejects classes that have no instructor, because null never equals the instructor's
  // id.
  if (row && row.instructorId !== instructor.id) rejectRequest("This class belongs to another instructor");
  requireChargeableMemberCard(db, member, paymentMethodId);

  const createdTime = backend.now();
  const commonValues = { userId: member.id, createdTime };
  // The comment is trimmed, and a blank one is stored as null.
  const tip = db.tips.insert({
    ...commonValues,
    instructorId: instructor.id,
    classId: row?.id ?? null,
    amount,
    comment: comment?.trim() || null,
  });
  // The tip also appears in the class's chat, which exists once the live stream has started.
  if (row && row.liveStreamStartTime !== null && classElapsedSeconds != null) {
    // The chat entry has no text of its own and points to the tip by its id, so the tip must be
    // inserted first. Both rows share the same creation time.
    db.classComments.insert({
      ...commonValues,
      classId: row.id,
      comment: null,
      moodId: null,
      tipId: tip.id,
      elapsedSeconds: classElapsedSeconds,
      isDuringLiveStream: isLiveNow(row),
    });
    backend.publish("classComment", row);
  }
  return tip;
};
