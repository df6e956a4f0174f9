import { createRandom } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortById } from "../../backend/sorting.ts";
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

export const seedBooking = ({ db, now, random, getTimeOnDay, pickRecentTime }: SeedContext) => {
  const memberId = getDemoUserId("member");
  const demoInstructorId = getDemoUserId("instructor");
  const others = db.users.all().filter(({ id }) => !isDemoUser(id));
  const othersWithVenueAccess = others.filter(({ id }) => findPlan(db, id)?.hasVenueAccess);

  for (const user of db.users.all()) {
    if (user.hasBillingAccount) storeCard(db, user, random.pick(cards), true);
  }
  storeCard(db, db.users.getOrThrow(memberId), "pm_card_visa_debit", false);

  /** Adds a booking. Returns its random numbers, which also decide whether the member leaves a tip. */
  const addBooking = (row: Readonly<ClassRow>, userId: number) => {
    const id = db.bookings.size + 1;
    const random = createRandom(`booking ${id}`);
    const daysBefore = random.next() * 6;
    db.bookings.insert({
      id,
      classId: row.id,
      userId,
      createdTime: Math.floor(Math.min(row.startTime - hour, now) - daysBefore * day),
      calendarEventId: null,
      paidAmount: row.dropInPrice,
    });
    return random;
  };

  // The demo member has booked a class on most days. For today and tomorrow, this is an online class that begins
  // in two hours, because the hour decides which others are over.
  const memberClassIds = new Set<number>();
  const nextOnlineClass = db.classes
    .all({ from: now + 2 * hour })
    .find(({ instructorId, repeatRuleId }) => instructorId !== null && repeatRuleId === null);
  if (nextOnlineClass) memberClassIds.add(nextOnlineClass.id);
  // Yesterday ends at 22:00. Later classes are those that are live shortly after midnight.
  const otherDays = [
    { from: getTimeOnDay(-21), to: getTimeOnDay(-1, 22) },
    { from: getTimeOnDay(2), to: getTimeOnDay(9) },
  ];
  let bookedDate = "";
  for (const row of otherDays.flatMap((span) => db.classes.all(span))) {
    const date = new Date(row.startTime * 1000).toDateString();
    if (date === bookedDate || row.isCancelled || row.isVideoUploaded) continue;
    if (!createRandom(`demo member's booking of class ${row.id}`).chance(0.02)) continue;
    memberClassIds.add(row.id);
    bookedDate = date;
  }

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

  const twoWeeksAgo = getTimeOnDay(-14);
  for (const row of sortById(db.classes.all())) {
    const random = createRandom(`bookings of class ${row.id}`);
    const isRecording = row.liveStreamEndTime !== null || row.isVideoUploaded;
    const capacity = row.isVideoUploaded ? 0 : (row.totalCapacity ?? 16);
    // Many classes have a few bookings, and some are full. Old classes at venues get fewer, because their
    // bookings only add to the venue's number of visits.
    const isLongAgo = row.gymId !== null && row.startTime < twoWeeksAgo;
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
      const bookingRandom = addBooking(row, user.id);
      const isStarred = bookingRandom.chance(0.05);
      if (isRecording && isStarred) {
        const createdTime = pickRecentTime(50, bookingRandom);
        db.starredClasses.insert({ classId: row.id, userId: user.id, createdTime });
      }
      if (row.instructorId === null || row.startTime > now || row.isCancelled) continue;
      if (!bookingRandom.chance(row.instructorId === demoInstructorId ? 0.25 : 0.05)) continue;
      db.tips.insert({
        instructorId: row.instructorId,
        userId: user.id,
        classId: row.id,
        amount: bookingRandom.pick(tipAmounts),
        comment: bookingRandom.chance(0.5) ? bookingRandom.pick(tipComments) : null,
        createdTime: Math.min(row.startTime + bookingRandom.integer(10, 90) * 60, now),
      });
    }
    if (isRecording && row.instructorId === demoInstructorId && random.chance(0.2)) {
      db.starredClasses.insert({
        classId: row.id,
        userId: memberId,
        createdTime: pickRecentTime(50, random),
      });
    }
  }

  // The demo member also books an in-person class outside the venues. The app only shows booking codes for
  // such classes.
  const parkClass = db.classes
    .findBy("instructorId", demoInstructorId, { from: getTimeOnDay(2) })
    .find(({ format, id, isCancelled, totalCapacity }) => {
      const bookings = db.bookings.findBy("classId", id);
      const hasRoom = totalCapacity === null || bookings.length < totalCapacity;
      return format === "IN_PERSON" && !isCancelled && hasRoom && !memberClassIds.has(id);
    });
  if (parkClass) addBooking(parkClass, memberId);
};
