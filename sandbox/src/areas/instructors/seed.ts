/*
 * Fills a demo database with instructors and the records that depend on them: followers, reviews,
 * a product and subscriptions. One loop handles the teachers in turn and moves on early for those
 * who don't get the later records. The follower list built halfway through feeds both the reviews
 * and the subscriptions, which rely on the demo member being its first entry if present. Users and
 * activities must already be in the database, because the loop picks from them.
 */
import type { SeedContext } from "../../backend/seedContext.ts";
import { day } from "../../backend/time.ts";
import { getDemoUserId, isDemoUser } from "../accounts/demoAccounts.ts";
import type { InstructorSubscriptionRow } from "./records.ts";

/**
 * A bio joins one opening with one closing, so these 5 openings and 4 closings give 20 possible
 * bios. Any opening has to read well before any closing.
 */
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

const reviewComments = [
  "Clear, kind and always on time.",
  "The hour flies by.",
  "I finally understand what my shoulders are for.",
  "Great energy, and the music is even better.",
  "Tough, in the best way.",
  "Good class, a little fast for beginners.",
  "",
];

/**
 * Possible states of the seeded subscriptions. Most are empty objects, which stand for a normal active
 * subscription.
 */
const subscriptionStates: Partial<InstructorSubscriptionRow>[] = [
  ...Array.from({ length: 8 }, () => ({})),
  { cancelsAtPeriodEnd: true },
  { status: "past_due" },
  { status: "trialing" },
  { status: "canceled" },
];

export const seedInstructors = ({ db, now, random, scaleCount, pickRecentTime }: SeedContext) => {
  const demoInstructorId = getDemoUserId("instructor");
  const newInstructorId = getDemoUserId("newInstructor");
  const users = db.users.all();
  // Leaves two places for the demo instructors that are added below. If `scaleCount(60)` gives 60,
  // this takes up to 58 other users.
  const others = users.filter(({ id }) => !isDemoUser(id)).slice(0, scaleCount(60) - 2);
  // The demo instructors come before the others, so the loop reaches the demo instructor before
  // any ordinary one. The limit on the demo member's subscriptions depends on this.
  const teachers = users.filter(({ id }) => id === demoInstructorId || id === newInstructorId).concat(others);
  const activityIds = db.activities.all().map(({ id }) => id);

  const memberId = getDemoUserId("member");
  // Counts across all teachers how often the demo member comes up as a subscriber. Inside the
  // loop, it would start again for each instructor and the limit of two would have no effect.
  let memberSubscriptions = 0;

  for (const { id, firstname, lastname, hasBillingAccount } of teachers) {
    const isDemoInstructor = id === demoInstructorId;
    const isNewInstructor = id === newInstructorId;
    // The demo instructor is always established and the new one never is, whatever the random
    // draw. The new one still ends up ready for review, but without approval, bio or activities.
    const isEstablished = isDemoInstructor || (!isNewInstructor && random.chance(0.85));
    db.instructors.insert({
      id,
      urlSlug: `${firstname}${lastname}${id}`.toLowerCase(),
      bio: isNewInstructor ? null : `${random.pick(openings)} ${random.pick(closings)}`,
      activityIds: isNewInstructor ? [] : random.sample(activityIds, random.integer(1, 3)),
      instagramUsername: isNewInstructor ? null : `${firstname}.moves.${id}`.toLowerCase(),
      integratedWithInstagram: false,
      adminRating: isNewInstructor ? null : random.integer(30, 50) / 10,
      isApproved: isEstablished,
      approvedTime: isEstablished ? pickRecentTime(700) : null,
      // Instructors only see the app's instructor mode once they are approved or ready for review.
      isReadyForReview: isEstablished || isNewInstructor || random.chance(0.5),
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
    // The `||` keeps a billing account that the user already had, even if this instructor isn't
    // established.
    db.users.update(id, { hasBillingAccount: hasBillingAccount || isEstablished, isPrivate: false });
    if (!isEstablished) continue;

    // Demo users are left out, so the demo member can only get in through the `unshift` below and
    // isn't listed twice. With 60 teachers, the chance there is 9 / 60, which is 15% for an
    // ordinary established instructor.
    const others = users.filter((user) => user.id !== id && !isDemoUser(user.id));
    const followerIds = random
      .sample(others, isDemoInstructor ? 80 : random.integer(3, 40))
      .map((user) => user.id);
    // The demo member only follows a few instructors, no matter how many the seed creates.
    if (isDemoInstructor || random.chance(9 / teachers.length)) followerIds.unshift(memberId);
    for (const userId of followerIds) {
      db.follows.insert({ instructorId: id, userId, createdTime: pickRecentTime(400) });
    }

    // Some instructors get lower ratings than others.
    const ratings = !isDemoInstructor && random.chance(0.15) ? [2, 3, 3, 4] : [4, 4, 5, 5, 5];
    // Leaves out the first follower, who may be the demo member. So the demo member can still write a review.
    for (const userId of followerIds.slice(1, isDemoInstructor ? 15 : random.integer(1, 13))) {
      // The slice ends before index 15 for the demo instructor, which gives at most 14 reviews. An
      // instructor whose drawn end is 1 gets none.
      db.instructorReviews.insert({
        instructorId: id,
        userId,
        rating: random.pick(ratings),
        comment: random.pick(reviewComments),
        createdTime: pickRecentTime(300),
      });
    }

    if (!isDemoInstructor && !random.chance(0.6)) continue;
    const { id: instructorProductId } = db.instructorProducts.insert({
      instructorId: id,
      name: "standard",
      price: random.pick([999, 1499, 1999, 2499]),
      priceChangedTime: null,
    });
    for (const userId of followerIds.slice(0, isDemoInstructor ? 30 : random.integer(1, 6))) {
      // The demo member has subscriptions to two instructors. One of these subscriptions is cancelled.
      if (userId === memberId && ++memberSubscriptions > 2) continue;
      // The member's subscription to the demo instructor comes first and renews, while the second
      // one, to another instructor, ends with its period. Other users draw from 12 states, 8 of
      // which keep the defaults below.
      const state =
        userId === memberId ? { cancelsAtPeriodEnd: !isDemoInstructor } : random.pick(subscriptionStates);
      // A canceled subscription needs a period that ended in the past and a start before that end.
      // With a draw of 10, the period ended 10 days ago, and a picked time 3 days ago becomes a
      // start 63 days ago.
      const isOver = state.status === "canceled";
      db.users.update(userId, { hasBillingAccount: true });
      // `state` is spread last so that it replaces the default `status` and `cancelsAtPeriodEnd`.
      db.instructorSubscriptions.insert({
        instructorProductId,
        userId,
        status: "active",
        cancelsAtPeriodEnd: false,
        currentPeriodEndTime: now + (isOver ? -1 : 1) * random.integer(1, 29) * day,
        subscribedAtTime: pickRecentTime(300) - (isOver ? 60 * day : 0),
        ...state,
      });
    }
  }
};
