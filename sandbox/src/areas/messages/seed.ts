/*
 * Fills the database with direct messages and notifications for the demo accounts. `seedMessages`
 * is the entry point: it stores the dialogues first, because the notifications about direct
 * messages are then read from the stored messages. The other notifications are derived from
 * records such as bookings, follows, feed items and friend requests, so those have to be seeded
 * before this runs. Each list of candidates is cut to a few entries, and a last step decides which
 * notifications count as seen.
 */
import type { Tables } from "../../backend/backend.ts";
import { createRandom } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortById } from "../../backend/sorting.ts";
import { day, minute } from "../../backend/time.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import { canViewFeedItem, listFriendIds } from "../social/rules.ts";
import { storeMessage } from "./directMessages.ts";
import type { NotificationSubject } from "./records.ts";

/** Conversations between a member and an instructor, who take turns. The member begins. */
const dialogues = [
  ["Hi! Do I need my own mat on Saturday?", "We have a few, but your own is nicer.", "Great, thank you!"],
  [
    "That was so much fun today",
    "You did great! How are the legs?",
    "What legs?",
    "Ha! Take it slow tomorrow.",
  ],
  ["Is the class okay for beginners?", "Yes, there is an easier way for everything. Just come and try."],
  ["I have to skip this week, my knee hurts", "Get well soon! Write to me when you are back."],
  ["Which song was that at the end?", "It's on the playlist now, the last one.", "You are the best"],
  ["Will you be back on Tuesdays?", "From next month on, at seven.", "See you there!"],
];

/**
 * Gives the demo instructor a dialogue with up to 35 followers, and the demo member one with up to
 * five instructors they follow. One unread message to the member is added at the end, whatever the
 * random choices were.
 */
const seedDialogues = ({ db, now, random, pickRecentTime }: SeedContext) => {
  const addDialogue = (memberId: number, instructorId: number) => {
    const texts = random.pick(dialogues);
    // Moves the start back by ten minutes per message, so that the whole dialogue lies before the
    // picked time. Three messages are stamped 30, 20 and 10 minutes before it.
    const startTime = pickRecentTime(40) - texts.length * 10 * minute;
    const isUnread = random.chance(0.2);
    texts.forEach((message, index) => {
      const [senderId, recipientId] = index % 2 === 0 ? [memberId, instructorId] : [instructorId, memberId];
      const createdTime = startTime + index * 10 * minute;
      // In an unread dialogue only the last message stays unseen. With four texts, indexes 0 to 2
      // are seen and index 3 is not.
      const isSeen = !isUnread || index < texts.length - 1;
      // Messages are seen five minutes after they were sent. The cap keeps a recent one from being
      // seen in the future.
      const seenTime = isSeen ? Math.min(createdTime + 5 * minute, now) : null;
      storeMessage(db, { senderId, recipientId, message, createdTime, seenTime });
    });
  };
  const demoInstructorId = getDemoUserId("instructor");
  const memberId = getDemoUserId("member");
  for (const { userId } of db.follows.findBy("instructorId", demoInstructorId).slice(0, 35)) {
    // The demo member is left to the next loop, which starts from the instructors they follow.
    // Otherwise the same two people could get two dialogues.
    if (userId !== memberId) addDialogue(userId, demoInstructorId);
  }
  for (const { instructorId } of db.follows.findBy("userId", memberId).slice(0, 5))
    addDialogue(memberId, instructorId);
  // The demo member has at least one unread message.
  storeMessage(db, {
    senderId: demoInstructorId,
    recipientId: memberId,
    createdTime: now - 90 * minute,
    seenTime: null,
    message: "There is a new playlist this week! Shall I keep you a spot?",
  });
};

type DatedRecord = { id: number; createdTime: number };
type SeedNotification = { subject: NotificationSubject | null; createdTime: number };

/** Returns notifications for a user about recent seeded records. */
const listSeedNotifications = (
  db: Tables,
  userId: number,
  { now, getTimeOnDay, pickRecentTime }: SeedContext,
) => {
  // A generator named after the user keeps these draws apart from those of the shared generator in
  // the seed context.
  const random = createRandom(`notifications of user ${userId}`);
  const notifications: SeedNotification[] = [];
  // Takes records from the end of the list, so the order in which a caller passes them decides
  // which ones are used. An empty list adds nothing.
  const addNotifications = (field: NotificationSubject["field"], records: DatedRecord[], maxCount = 3) => {
    for (const { id, createdTime } of records.slice(-maxCount)) {
      notifications.push({ subject: { field, id }, createdTime });
    }
  };
  const lastWeek = { from: getTimeOnDay(-7) };
  const friendIds = listFriendIds(db, userId);

  const entries = db.feedItems.findBy("userId", userId, lastWeek);
  const comments = entries.flatMap(({ id }) => db.feedItemComments.findBy("feedItemId", id));
  addNotifications("feedItemComment", comments);
  // High fives are dated by their feed entry, twenty minutes after it but not later than now.
  const highFives = entries.flatMap((entry) =>
    db.highFives
      .findBy("feedItemId", entry.id)
      .map(({ id }) => ({ id, createdTime: Math.min(entry.createdTime + 20 * minute, now) })),
  );
  addNotifications("feedItemHighFive", highFives);
  // Goes from the check-ins that tag the user to their feed items. Those the user isn't allowed to
  // view are left out, since a notification would point to something hidden.
  const taggedItems = db.checkins
    .findBy("taggedUserIds", userId)
    .flatMap(({ id }) => db.feedItems.findBy("checkinId", id));
  addNotifications(
    "taggedInFeedItem",
    taggedItems.filter((entry) => canViewFeedItem(db, userId, entry)),
  );
  const sharedItems = friendIds.flatMap((id) => db.feedItems.findBy("userId", id, lastWeek));
  addNotifications(
    "share",
    sharedItems.flatMap(({ shareId, createdTime }) => (shareId ? { id: shareId, createdTime } : [])),
  );

  // Both directions of a friend request use the same field. Received requests count whatever their
  // status, while sent ones count only once they are accepted.
  addNotifications("friendRequest", db.friendRequests.findBy("recipientId", userId), 5);
  const accepted = db.friendRequests.findBy("senderId", userId).filter(({ status }) => status === "ACCEPTED");
  addNotifications("friendRequest", accepted);
  addNotifications("directMessage", db.directMessages.findBy("recipientId", userId));

  const bookings = db.bookings.findBy("userId", userId);
  const upcomingBookings = bookings.filter(({ classId }) => db.classes.getOrThrow(classId).startTime > now);
  // Looks up all bookings of the classes the user is going to attend, and keeps those made by
  // friends. The subject is the friend's booking, not the user's own.
  const friendBookings = upcomingBookings.flatMap(({ classId }) =>
    db.bookings.findBy("classId", classId).filter((booking) => friendIds.includes(booking.userId)),
  );
  addNotifications("friendAttendingClass", friendBookings);
  // Uses the booking's id and the end of the class, matching what `sendReviewReminders` stores
  // when a class has just ended.
  const pastBookings = bookings.flatMap(({ id, classId }) => {
    const { endTime, format } = db.classes.getOrThrow(classId);
    return format === "IN_PERSON" && endTime !== null && endTime < now ? { id, createdTime: endTime } : [];
  });
  addNotifications("inPersonReviewReminder", pastBookings, 1);
  // The first upcoming class with an instructor gets a plain update, the second one an update with
  // a note. With fewer than two such bookings, one or both variables are undefined and their
  // notification is skipped.
  const [changedBooking, bookingWithNote] = upcomingBookings.filter(
    ({ classId }) => db.classes.getOrThrow(classId).instructorId !== null,
  );
  if (changedBooking)
    addNotifications("classUpdated", [
      { id: changedBooking.classId, createdTime: pickRecentTime(2, random) },
    ]);
  if (bookingWithNote) {
    const note = "We start ten minutes later, so nobody has to run. Well, not before the class.";
    // The subject is the note rather than the class, so the note has to be stored first to get its
    // id.
    const { id } = db.classUpdateNotes.insert({ classId: bookingWithNote.classId, note });
    addNotifications("classUpdatedWithNote", [{ id, createdTime: pickRecentTime(2, random) }]);
  }

  // From here on, records are looked up with the user as the instructor. For a user who doesn't
  // teach, the lists are empty and add nothing.
  const ownClasses = db.classes.findBy("instructorId", userId, { from: getTimeOnDay(-14) });
  const booked = ownClasses.flatMap(({ id }) => db.bookings.findBy("classId", id));
  // Sorting by id gives the sample a fixed order to draw from, so the choice doesn't depend on the
  // order in which classes and bookings were found.
  addNotifications("bookedClass", random.sample(sortById(booked), 6));
  addNotifications(
    "classReview",
    db.classReviews.findBy("instructorId", userId).filter(({ isDismissal }) => !isDismissal),
  );
  addNotifications("favoritedInstructor", db.follows.findBy("instructorId", userId));
  // The subject is the subscribing user, so the subscription's `userId` is passed on as the id.
  const subscribers = db.instructorProducts
    .findBy("instructorId", userId)
    .flatMap(({ id }) => db.instructorSubscriptions.findBy("instructorProductId", id))
    .map((subscription) => ({ id: subscription.userId, createdTime: subscription.subscribedAtTime }));
  addNotifications("subscribedInstructor", subscribers);
  const uploads = db.classes
    .findBy("instructorId", userId)
    .filter(({ endTime, isVideoUploaded }) => isVideoUploaded && endTime !== null);
  addNotifications(
    "videoUploadProcessed",
    uploads.map(({ id, startTime }) => ({ id, createdTime: startTime })),
    1,
  );
  return notifications;
};

export const seedMessages = (seedContext: SeedContext) => {
  const { db, now, getTimeOnDay } = seedContext;
  seedDialogues(seedContext);

  const memberId = getDemoUserId("member");
  const [friendId = 0] = listFriendIds(db, memberId);
  const { id: groupId } = db.groups.insert({ name: "Sunday Runners", invitedById: friendId });
  // There may be no cancelled class with an instructor in the days ahead, so the notification
  // about it is added only if one was found.
  const cancelled = db.classes
    .all({ from: getTimeOnDay(1) })
    .find(({ isCancelled, instructorId }) => isCancelled && instructorId !== null);
  const memberNotifications: SeedNotification[] = [
    { subject: { field: "group", id: groupId }, createdTime: now - 5 * day },
    { subject: { field: "registeredUser", id: getDemoUserId("newcomer") }, createdTime: now - 60 * minute },
    // Without a subject, the notification says that one of the member's feed entries was reported.
    { subject: null, createdTime: now - 6 * day },
  ];
  if (cancelled) {
    memberNotifications.push({
      subject: { field: "classCancelled", id: cancelled.id },
      createdTime: now - 3 * day,
    });
  }

  const people = ["member", "manager", "instructor", "newInstructor"] as const;
  for (const userId of people.map(getDemoUserId)) {
    const notifications = [
      ...listSeedNotifications(db, userId, seedContext),
      ...(userId === memberId ? memberNotifications : []),
    ];
    for (const { subject, createdTime } of notifications) {
      // The id is needed before the insert, because it also names the generator that decides
      // whether the notification was seen. Counting on from the table's size gives unused ids as
      // long as no notification has been deleted.
      const id = db.notifications.size + 1;
      // Older notifications are always seen, such as the one about the group from five days ago.
      // Newer ones are seen with a chance of 0.3.
      const isSeen = createdTime < getTimeOnDay(-1) || createRandom(`notification ${id}`).chance(0.3);
      const seenTime = isSeen ? Math.min(createdTime + 60 * minute, now) : null;
      db.notifications.insert({ id, userId, subject, createdTime, seenTime });
    }
  }
};
