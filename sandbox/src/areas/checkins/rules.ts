import type { Backend, Tables } from "../../backend/backend.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import { hour } from "../../backend/time.ts";
import type { CheckinInput, StripePlan } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import { findUserByPhoneNumber, parsePhoneNumber } from "../accounts/rules.ts";
import { isNotifiedOf, notify, withdrawNotification } from "../messages/rules.ts";
import { findPlan, listDependents } from "../plans/rules.ts";
import { areFriends, canViewCheckin } from "../social/rules.ts";
import type { GymRow } from "../venues/records.ts";
import type { BuddyPassRow, CheckinRow } from "./records.ts";

type BuddyPass = Readonly<BuddyPassRow>;
type Checkin = Readonly<CheckinRow>;
type Gym = Readonly<GymRow>;
type User = Readonly<UserRow>;

/**
 * Returns the time span since the start of the current month. Visits and buddy passes are limited per
 * calendar month.
 */
const getCurrentMonthSpan = ({ now }: Backend) => {
  const today = new Date(now() * 1000);
  return { from: new Date(today.getFullYear(), today.getMonth()).getTime() / 1000 };
};

/** Returns how many more visits to the venue the member's plan allows this month; -1 means unlimited. */
export const countRemainingVisits = (backend: Backend, gym: Gym, userId: number): number => {
  if (!findPlan(backend.db, userId)?.hasVenueAccess) return 0;
  if (gym.monthlyVisits === -1) return -1;
  const visits = backend.db.checkins.findBy("userId", userId, getCurrentMonthSpan(backend));
  const usedVisits = visits.filter(({ gymId, isPlanVisit }) => isPlanVisit && gymId === gym.id).length;
  return Math.max(0, gym.monthlyVisits - usedVisits);
};

export const listReceivedBuddyPasses = (db: Tables, { phoneNumber }: User): BuddyPass[] =>
  db.buddyPasses.findBy("recipientPhoneNumber", phoneNumber);

type Admission = { user: User; isPlanVisit: boolean; buddyPass?: BuddyPass };

/**
 * Returns how the user gets into the venue: for free, with a plan or, if neither works, with a buddy pass.
 * Rejects the request if the user can't get in.
 */
const requireAdmission = (backend: Backend, gym: Gym, user: User): Admission => {
  if (gym.allowFreeCheckins) return { user, isPlanVisit: false };
  if (countRemainingVisits(backend, gym, user.id) !== 0) return { user, isPlanVisit: true };
  const buddyPass = listReceivedBuddyPasses(backend.db, user).find(
    ({ redeemedTime }) => redeemedTime === null,
  );
  return buddyPass
    ? { user, isPlanVisit: false, buddyPass }
    : rejectRequest("No remaining visits for this location");
};

/**
 * Rejects the request if these people can't check in for the class. The class must take place at this venue
 * and start within an hour of the current time. It also needs enough free spots for everybody.
 */
const requireClassOpenForCheckin = ({ db, now }: Backend, classId: number, gym: Gym, people: User[]) => {
  const row = db.classes.getOrThrow(classId);
  if (row.gymId !== gym.id || !row.isActive || row.isCancelled)
    rejectRequest("This class doesn't take place here");
  if (Math.abs(row.startTime - now()) > hour) rejectRequest("This class doesn't start now");
  if (!row.hasLimitedCapacity || row.totalCapacity === null) return;
  const attendances = [...db.bookings.findBy("classId", classId), ...db.checkins.findBy("classId", classId)];
  const attendeeIds = new Set(attendances.map(({ userId }) => userId));
  const newcomerCount = people.filter(({ id }) => !attendeeIds.has(id)).length;
  if (newcomerCount > 0 && attendeeIds.size + newcomerCount > row.totalCapacity) {
    rejectRequest("Bummer – looks like this class is already full!");
  }
};

/** Returns who can see a member's check-ins by default. */
const getDefaultCheckinPrivacy = ({ isPrivate }: User) => (isPrivate ? "FRIENDS" : "EVERYONE");

/**
 * Checks in the member, people from the member's group plan, or both. If one of them can't check in, nobody
 * does.
 */
export const checkIn = (backend: Backend, member: User, input: CheckinInput): Checkin => {
  const { db, now, publish } = backend;
  const { gymId, classId = null, dependentIds, onlyDependents } = input;
  const gym = db.gyms.getOrThrow(gymId);
  if (!gym.isOpen) rejectRequest("This venue is closed");
  const group = listDependents(db, member.id);
  const dependents = [...new Set(dependentIds)].map(
    (dependentId) => group.find(({ id }) => id === dependentId) ?? rejectAsForbidden(),
  );
  const people = onlyDependents ? dependents : [member, ...dependents];
  if (classId !== null) requireClassOpenForCheckin(backend, classId, gym, people);
  const admissions = people.map((user) => requireAdmission(backend, gym, user));

  const checkins = admissions.map(({ user, isPlanVisit, buddyPass }) => {
    if (buddyPass) db.buddyPasses.update(buddyPass.id, { redeemedTime: now() });
    const checkin = db.checkins.insert({
      userId: user.id,
      gymId,
      classId,
      enteredTime: now(),
      activityIds: [],
      moodId: null,
      comment: null,
      photos: [],
      taggedUserIds: [],
      isPublished: false,
      privacy: getDefaultCheckinPrivacy(user),
      isPlanVisit,
    });
    publish("newCheckin", checkin);
    return checkin;
  });
  return checkins[0] ?? rejectRequest("Choose who checks in");
};

/**
 * Returns the ids without duplicates. Rejects the request unless each user is a friend or checked in for the
 * same class.
 */
export const requireTaggableUserIds = (
  db: Tables,
  { userId, classId }: Checkin,
  companionIds: number[],
): number[] => {
  const attendeeIds = db.checkins.findBy("classId", classId).map((checkin) => checkin.userId);
  for (const id of companionIds) {
    if (id === userId || !(areFriends(db, userId, id) || attendeeIds.includes(id))) rejectAsForbidden();
  }
  return [...new Set(companionIds)];
};

/**
 * Updates a check-in. If it is already in the feed, also updates who is notified: all tagged users who can
 * see the check-in.
 */
export const updateCheckin = (
  backend: Backend,
  { id, taggedUserIds: previousIds }: Checkin,
  changes: Partial<Omit<CheckinRow, "id">>,
): Checkin => {
  const { db } = backend;
  const checkin = db.checkins.update(id, changes);
  const [feedItem] = db.feedItems.findBy("checkinId", id);
  if (!feedItem) return checkin;
  const subject = { field: "taggedInFeedItem", id: feedItem.id } as const;
  for (const userId of new Set([...previousIds, ...checkin.taggedUserIds])) {
    const isConcerned = checkin.taggedUserIds.includes(userId) && canViewCheckin(db, userId, checkin);
    if (!isConcerned) withdrawNotification(backend, userId, subject);
    else if (!isNotifiedOf(db, userId, subject)) notify(backend, userId, subject);
  }
  return checkin;
};

export const setCheckinPrivacy = (backend: Backend, checkin: Checkin, isPrivate: boolean): Checkin => {
  const owner = backend.db.users.getOrThrow(checkin.userId);
  return updateCheckin(backend, checkin, {
    privacy: isPrivate ? "ONLY_ME" : getDefaultCheckinPrivacy(owner),
  });
};

/** Adds a check-in to the feed, unless it is already there. */
export const publishCheckin = (backend: Backend, checkin: Checkin): Checkin => {
  if (checkin.isPublished) return checkin;
  const { id: checkinId, userId, gymId } = checkin;
  const createdTime = backend.now();
  const feedItem = backend.db.feedItems.insert({
    userId,
    checkinId,
    shareId: null,
    gymId,
    createdTime,
    isReported: false,
  });
  const published = updateCheckin(backend, checkin, { isPublished: true });
  backend.publish("feedItemAdded", feedItem);
  return published;
};

/**
 * The number of buddy passes per month for each plan. The online plan has none, because a pass is for a visit
 * to a venue.
 */
const monthlyBuddyPasses: Record<StripePlan, number> = {
  VIRTUAL: 0,
  VIRTUAL_PLUS_VENUE: 3,
  CORPORATE: 1,
  LEGACY: 1,
  ROOKIE: 1,
  PRO: 2,
  ALL_STAR: 3,
};

export const countRemainingBuddyPasses = (backend: Backend, userId: number): number => {
  const plan = findPlan(backend.db, userId);
  const sent = backend.db.buddyPasses.findBy("senderId", userId, getCurrentMonthSpan(backend)).length;
  return plan ? Math.max(0, monthlyBuddyPasses[plan.plan] - sent) : 0;
};

/** Sends a buddy pass to a phone number. The recipient may not have an account yet. */
export const sendBuddyPass = (backend: Backend, sender: User, typedNumber: string): BuddyPass => {
  const { db, now, publish } = backend;
  const recipientPhoneNumber = parsePhoneNumber(typedNumber);
  const recipient = findUserByPhoneNumber(db, recipientPhoneNumber);
  if (recipient?.id === sender.id) rejectRequest("Buddy passes are for other people");
  if (recipient && findPlan(db, recipient.id))
    rejectRequest("This person already has a quorvale subscription");
  if (countRemainingBuddyPasses(backend, sender.id) === 0)
    rejectRequest("You have no buddy passes left this month");
  const buddyPass = db.buddyPasses.insert({
    senderId: sender.id,
    recipientPhoneNumber,
    sentTime: now(),
    redeemedTime: null,
  });
  publish("buddyPassSent", sender);
  if (recipient) publish("buddyPassSent", recipient);
  return buddyPass;
};
