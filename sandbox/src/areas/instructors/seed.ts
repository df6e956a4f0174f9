import { day, type Seeding } from "../../world/seeding.ts";
import { demoUserId } from "../accounts/demoAccounts.ts";

const openings = [
  "I started teaching after my own coach moved away and nobody else would do the early class.",
  "Former office worker, now happiest at six in the morning with a room full of sleepy people.",
  "Twelve years of teaching, two knees that needed patience, and a playlist for every mood.",
  "I teach the class that I would have liked as a beginner.",
  "Movement should feel good today and still feel good when you are eighty.",
];
const closings = [
  "Come as you are. Questions are always welcome after class.",
  "Expect clear cues, honest breaks and a little too much enthusiasm.",
  "New here? Write to me before your first class and I'll tell you what to bring.",
  "All levels, all bodies, no shouting.",
];

export const seedInstructors = ({ db, now, random, count, recently }: Seeding) => {
  const starId = demoUserId("instructor");
  const starterId = demoUserId("newInstructor");
  const users = db.users.all();
  const others = users.filter(({ id }) => id > demoUserId("staff")).slice(0, count(60) - 2);
  const teachers = users.filter(({ id }) => id === starId || id === starterId).concat(others);
  const activityIds = db.activities.all().map(({ id }) => id);

  for (const { id, firstname, lastname } of teachers) {
    const isStarter = id === starterId;
    const isEstablished = id === starId || (!isStarter && random.chance(0.85));
    db.instructors.insert({
      id,
      urlSlug: `${firstname}${lastname}${id}`.toLowerCase(),
      bio: isStarter ? null : `${random.pick(openings)} ${random.pick(closings)}`,
      activityIds: isStarter ? [] : random.sample(activityIds, random.integer(1, 3)),
      instagramUsername: isStarter ? null : `${firstname}.moves.${id}`.toLowerCase(),
      integratedWithInstagram: false,
      adminRating: isStarter ? null : random.integer(30, 50) / 10,
      isApproved: isEstablished,
      approvedTime: isEstablished ? recently(700) : null,
      isReadyForReview: isEstablished || (!isStarter && random.chance(0.5)),
      hasValidPayoutAccount: isEstablished,
      payoutCountry: isEstablished ? "US" : null,
      noRefundWindowHours: null,
      directMessageSettings: {
        includeEveryone: random.chance(0.3),
        includeFollowers: true,
        includeSubscribers: true,
        includeConversations: true,
        includeInPersonAttendees: true,
        includeLiveStreamAttendees: true,
      },
    });
    db.users.update(id, { hasBillingAccount: isEstablished, isPrivate: false });
    if (!isEstablished) continue;

    const followers = random
      .sample(users, id === starId ? 80 : random.integer(3, 40))
      .filter((user) => user.id !== id);
    for (const user of followers) {
      if (user.id === demoUserId("newcomer")) continue;
      db.follows.insert({ instructorId: id, userId: user.id, createdTime: recently(400) });
    }
    if (id !== starId && !random.chance(0.6)) continue;

    const { id: instructorProductId } = db.instructorProducts.insert({
      instructorId: id,
      name: `${firstname}'s classes`,
      price: random.pick([999, 1499, 1999, 2499]),
      priceChangedTime: now - 90 * day,
    });
    for (const user of followers.slice(0, id === starId ? 25 : random.integer(0, 6))) {
      if (user.id <= demoUserId("staff") && user.id !== demoUserId("member")) continue;
      db.users.update(user.id, { hasBillingAccount: true });
      db.instructorSubscriptions.insert({
        instructorProductId,
        userId: user.id,
        status: "active",
        cancelsAtPeriodEnd: random.chance(0.1),
        currentPeriodEndTime: now + random.integer(1, 29) * day,
        subscribedAtTime: recently(300),
      });
    }
  }
};
