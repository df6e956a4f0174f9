import { getPhotoUrl } from "../../backend/photos.ts";
import { createRandom, type Random } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortById } from "../../backend/sorting.ts";
import { day, hour, minute } from "../../backend/time.ts";
import type { CheckinPrivacy } from "../../schema.generated.ts";
import { getDemoUserId, isDemoUser } from "../accounts/demoAccounts.ts";
import { findPlan } from "../plans/rules.ts";
import { listFriendIds } from "../social/rules.ts";

const moods = [
  ["amazing", "🤩"],
  ["strong", "💪"],
  ["energized", "⚡️"],
  ["happy", "😄"],
  ["proud", "🏆"],
  ["relaxed", "😌"],
  ["sweaty", "💦"],
  ["sore", "🥴"],
  ["tired", "😴"],
  ["hungry", "🍕"],
] as const;

export const seedMoods = ({ db }: SeedContext) => {
  for (const [name, emoji] of moods) db.moods.insert({ name, emoji });
};

const comments = [
  "New personal best today!",
  "Almost stayed on the couch. So glad I didn't.",
  "First time here, and not the last.",
  "My arms will remember this tomorrow.",
  "Great crowd this morning.",
  "Who is in for next week?",
  "Earned that coffee.",
  "Slow and steady, but I did it.",
];

const privacies: CheckinPrivacy[] = ["EVERYONE", "EVERYONE", "EVERYONE", "FRIENDS", "ONLY_ME"];

export const seedCheckins = ({ db, now, random, scaleCount, pickRecentTime }: SeedContext) => {
  const moodIds = db.moods.all().map(({ id }) => id);
  const memberId = getDemoUserId("member");

  type Visit = { userId: number; gymId: number; classId: number | null; enteredTime: number };
  const addCheckin = (random: Random, { userId, gymId, classId, enteredTime }: Visit) => {
    const { isPrivate } = db.users.getOrThrow(userId);
    const privacy = random.pick(privacies);
    const activityId =
      db.classes.get(classId)?.activityId ?? random.pick(db.gyms.getOrThrow(gymId).activityIds);
    const { iconName } = db.activities.getOrThrow(activityId);
    db.checkins.insert({
      userId,
      gymId,
      classId,
      enteredTime,
      activityIds: [activityId],
      moodId: random.chance(0.6) ? random.pick(moodIds) : null,
      comment: random.chance(0.4) ? random.pick(comments) : null,
      photos: random.chance(0.2) ? [getPhotoUrl("classes", `${iconName}-${random.integer(1, 9)}`)] : [],
      taggedUserIds: random.chance(0.15)
        ? random.sample(listFriendIds(db, userId), random.integer(1, 3))
        : [],
      // All seeded check-ins are published. For an unpublished one, the app would open a form as soon as the
      // member signs in.
      isPublished: true,
      privacy: isPrivate && privacy === "EVERYONE" ? "FRIENDS" : privacy,
      isPlanVisit: true,
    });
  };

  const gymIds = db.gyms.all().map(({ id }) => id);
  const usersWithVenueAccess = db.users.all().filter(({ id }) => findPlan(db, id)?.hasVenueAccess);
  for (let index = 0; index < scaleCount(300); index++) {
    const { id: userId } = random.pick(usersWithVenueAccess);
    const enteredTime = pickRecentTime(60) - hour;
    addCheckin(random, { userId, gymId: random.pick(gymIds), classId: null, enteredTime });
  }
  for (const row of sortById(db.classes.all({ to: now - hour }))) {
    const { id: classId, gymId, startTime, isCancelled } = row;
    if (gymId === null || isCancelled) continue;
    for (const { id: bookingId, userId } of db.bookings.findBy("classId", classId)) {
      const random = createRandom(`check-in for booking ${bookingId}`);
      if (!random.chance(0.85)) continue;
      const enteredTime = startTime - random.integer(0, 12) * minute;
      addCheckin(random, { userId, gymId, classId, enteredTime });
    }
  }

  const sendBuddyPass = (senderId: number, recipientId: number, sentTime: number, isRedeemed: boolean) => {
    const { phoneNumber: recipientPhoneNumber } = db.users.getOrThrow(recipientId);
    if (!recipientPhoneNumber) return;
    const redeemedTime = isRedeemed ? Math.min(sentTime + 2 * day, now) : null;
    db.buddyPasses.insert({ senderId, recipientPhoneNumber, sentTime, redeemedTime });
  };
  sendBuddyPass(memberId, getDemoUserId("newcomer"), now - 30 * minute, false);
  const usersWithoutPlan = db.users.all().filter(({ id }) => !isDemoUser(id) && !findPlan(db, id));
  for (const { id } of random.sample(usersWithoutPlan, scaleCount(30))) {
    const senderId = random.pick(usersWithVenueAccess).id;
    if (senderId !== memberId) sendBuddyPass(senderId, id, pickRecentTime(40), random.chance(0.5));
  }
};
