import type { SeedContext } from "../../backend/seedContext.ts";
import { day, hour } from "../../backend/time.ts";
import { getDemoUserId, isDemoUser } from "../accounts/demoAccounts.ts";
import type { ClassRow } from "../classes/records.ts";
import { findPlan } from "../plans/rules.ts";
import { storeCard } from "./payments.ts";

const cards = ["pm_card_visa", "pm_card_visa", "pm_card_mastercard", "pm_card_amex", "pm_card_discover"];
const tipAmounts = [3, 5, 5, 5, 10, 10, 12.5, 20];
const tipComments = [
  "Thank you, that was great!",
  "See you next week",
  "My legs disagree, but wow",
  "Best start into the day",
];

export const seedBooking = ({ db, now, random, pickRecentTime }: SeedContext) => {
  const memberId = getDemoUserId("member");
  const demoInstructorId = getDemoUserId("instructor");
  const others = db.users.all().filter(({ id }) => !isDemoUser(id));
  const othersWithVenueAccess = others.filter(({ id }) => findPlan(db, id)?.hasVenueAccess);

  for (const user of db.users.all()) {
    if (user.hasBillingAccount) storeCard(db, user, random.pick(cards), true);
  }
  storeCard(db, db.users.getOrThrow(memberId), "pm_card_visa_debit", false);

  const addBooking = (row: Readonly<ClassRow>, userId: number) => {
    const daysBefore = random.next() * 6;
    db.bookings.insert({
      classId: row.id,
      userId,
      createdTime: Math.floor(Math.min(row.startTime - hour, now) - daysBefore * day),
      calendarEventId: null,
      paidAmount: row.dropInPrice,
    });
  };

  // The demo member has booked a class on most days, but never two at the same time.
  const memberClassIds = new Set<number>();
  let nextFreeTime = 0;
  for (const row of db.classes.all({ from: now - 21 * day, to: now + 8 * day })) {
    if (row.startTime < nextFreeTime || row.isCancelled || row.isVideoUploaded) continue;
    if (!random.chance(0.1)) continue;
    memberClassIds.add(row.id);
    nextFreeTime = row.startTime + random.integer(10, 30) * hour;
  }

  for (const row of db.classes.all()) {
    const isRecording = row.liveStreamEndTime !== null || row.isVideoUploaded;
    const capacity = row.isVideoUploaded ? 0 : (row.totalCapacity ?? 16);
    // Many classes have a few bookings, and some are full. Old classes at venues get fewer, because their
    // bookings only add to the venue's number of visits.
    const isLongAgo = row.gymId !== null && row.startTime < now - 14 * day;
    const bookingCount = Math.min(
      capacity,
      Math.floor(random.next() ** 2 * capacity * (isLongAgo ? 0.2 : 1.2)),
    );
    const people = row.gymId === null ? others : othersWithVenueAccess;
    const start = random.integer(0, people.length - 1);
    // Every `step`-th user gets a booking. The step is small enough that nobody gets two.
    const step = random.integer(1, Math.max(1, Math.floor(people.length / (capacity + 1))));
    if (memberClassIds.has(row.id)) addBooking(row, memberId);
    for (let count = memberClassIds.has(row.id) ? 1 : 0; count < bookingCount; count++) {
      const user = people[(start + count * step) % people.length];
      if (!user || user.id === row.instructorId) continue;
      addBooking(row, user.id);
      if (isRecording && random.chance(0.05)) {
        db.starredClasses.insert({ classId: row.id, userId: user.id, createdTime: pickRecentTime(50) });
      }
      if (row.instructorId === null || row.startTime > now || row.isCancelled) continue;
      if (!random.chance(row.instructorId === demoInstructorId ? 0.25 : 0.05)) continue;
      db.tips.insert({
        instructorId: row.instructorId,
        userId: user.id,
        classId: row.id,
        amount: random.pick(tipAmounts),
        comment: random.chance(0.5) ? random.pick(tipComments) : null,
        createdTime: Math.min(row.startTime + random.integer(10, 90) * 60, now),
      });
    }
    if (isRecording && row.instructorId === demoInstructorId && random.chance(0.2)) {
      db.starredClasses.insert({ classId: row.id, userId: memberId, createdTime: pickRecentTime(50) });
    }
  }

  // The demo member also books an in-person class outside the venues. The app only shows booking codes for
  // such classes.
  const parkClass = db.classes
    .findBy("instructorId", demoInstructorId, { from: now + day })
    .find(({ format, id, isCancelled, totalCapacity }) => {
      const bookings = db.bookings.findBy("classId", id);
      const hasRoom = totalCapacity === null || bookings.length < totalCapacity;
      return format === "IN_PERSON" && !isCancelled && hasRoom && !memberClassIds.has(id);
    });
  if (parkClass) addBooking(parkClass, memberId);

  for (const { userId } of db.follows.findBy("instructorId", demoInstructorId).slice(0, 12)) {
    db.tips.insert({
      instructorId: demoInstructorId,
      userId,
      classId: null,
      amount: random.pick(tipAmounts),
      comment: random.pick(tipComments),
      createdTime: pickRecentTime(60),
    });
  }
};
