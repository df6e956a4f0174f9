/*
 * Checks messaging permissions, class attendance and video notifications against the backend's
 * seeded test data. The tests call the rule functions directly and add the rows they need to the
 * tables. Each test creates its own backend, and the attendance test creates one per case because
 * it moves the clock.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createBackend } from "../../backend/backend.ts";
import { day, hour } from "../../backend/time.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import type { ClassRow } from "../classes/records.ts";
import { listAttendees, listNoShows } from "../classes/rules.ts";
import type { DirectMessageSettings } from "../instructors/records.ts";
import { canMessage, storeMessage } from "./directMessages.ts";

// Creates one new member for each setting, linked to the instructor in just that one way. Enabling
// a single setting must then let in exactly that member and not the stranger.
test("each message setting of an instructor only lets its own group send messages", () => {
  const backend = createBackend("test");
  const { db } = backend;
  const time = backend.now();
  const instructorId = getDemoUserId("instructor");
  const noSettings = db.instructors.getOrThrow(instructorId).directMessageSettings;
  const addMember = () => {
    // Drops the id so that the insert assigns a new one. A new user has no follows, bookings or
    // messages yet that could let them in by another way.
    const { id: _id, ...user } = db.users.getOrThrow(getDemoUserId("newcomer"));
    return db.users.insert({ ...user, phoneNumber: null, email: null }).id;
  };
  const findClass = (format: "IN_PERSON" | "LIVE_STREAM") => {
    // Only takes classes that started at least a day ago, because a booking doesn't count before
    // its class has begun.
    const classes = db.classes.findBy("instructorId", instructorId, { to: time - day });
    return classes.find((row) => row.format === format && !row.isCancelled && !row.isVideoUploaded);
  };

  const strangerId = addMember();
  // The keys are the names of the settings, so the loop at the end can enable each one by its key.
  const people: Partial<Record<keyof DirectMessageSettings, number>> = {
    includeFollowers: addMember(),
    includeSubscribers: addMember(),
    includeConversations: addMember(),
    includeInPersonAttendees: addMember(),
    includeLiveStreamAttendees: addMember(),
  };
  const common = { createdTime: time, instructorId };
  db.follows.insert({ ...common, userId: people.includeFollowers ?? 0 });
  db.instructorSubscriptions.insert({
    instructorProductId: db.instructorProducts.findBy("instructorId", instructorId)[0]?.id ?? 0,
    userId: people.includeSubscribers ?? 0,
    status: "active",
    cancelsAtPeriodEnd: false,
    currentPeriodEndTime: time + day,
    subscribedAtTime: time,
  });
  const message = { message: "Hi", createdTime: time, seenTime: null };
  // The instructor is the sender here, since `includeConversations` requires a message from the
  // instructor.
  storeMessage(db, { ...message, senderId: instructorId, recipientId: people.includeConversations ?? 0 });
  // The stranger has written to the instructor, but got no message back. So `includeConversations` doesn't
  // include the stranger.
  storeMessage(db, { ...message, senderId: strangerId, recipientId: instructorId });
  const inPerson = findClass("IN_PERSON");
  assert(inPerson);
  db.bookings.insert({
    classId: inPerson.id,
    userId: people.includeInPersonAttendees ?? 0,
    createdTime: time,
    calendarEventId: null,
    paidAmount: null,
  });
  // Makes sure that the chosen class is one where a booking alone counts as attendance. At a
  // venue, the new member would be a no-show without a check-in.
  assert.deepEqual(listNoShows(backend, inPerson), []);
  const stream = findClass("LIVE_STREAM");
  // The view starts with the stream, so it isn't later than the stream's end. Its status and
  // expiry show that a view still counts after the viewer has left.
  db.classViews.insert({
    classId: stream?.id ?? 0,
    userId: people.includeLiveStreamAttendees ?? 0,
    anonymousUserId: null,
    status: "LEFT",
    viewedTime: stream?.startTime ?? 0,
    expiresTime: 0,
  });

  const allIds = [strangerId, ...Object.values(people)];
  // Switches all settings off, applies the given ones and returns who can write. The result keeps
  // the order of `allIds`, which the comparisons below depend on.
  const listWriters = (settings: Partial<DirectMessageSettings>) => {
    const disabledSettings = Object.fromEntries(Object.keys(noSettings).map((name) => [name, false]));
    const directMessageSettings = { ...(disabledSettings as DirectMessageSettings), ...settings };
    db.instructors.update(instructorId, { directMessageSettings });
    return allIds.filter((id) => canMessage(backend, id, instructorId));
  };
  for (const [name, id] of Object.entries(people))
    assert.deepEqual(listWriters({ [name]: true }), [id], name);
  assert.deepEqual(listWriters({ includeEveryone: true }), allIds);
  // The stranger blocks the instructor, not the other way round. The stranger still loses access,
  // because a block works in both directions and outranks `includeEveryone`.
  db.directMessageBlocks.insert({ blockerId: strangerId, blockedId: instructorId });
  assert.deepEqual(listWriters({ includeEveryone: true }), Object.values(people));
});

test("members who booked are attendees until the class begins, and then no-shows unless they came", () => {
  const instructorId = getDemoUserId("instructor");
  const [seenId, bookedId] = [getDemoUserId("member"), getDemoUserId("newcomer")];
  // `place` holds the fields that set the cases apart, and `missingIds` holds the expected
  // no-shows once the start time has come.
  const cases: [name: string, place: Partial<ClassRow>, missingIds: number[]][] = [
    ["a class in a park, where nobody checks in", { format: "IN_PERSON", gymId: null }, []],
    ["a class at a venue", { format: "IN_PERSON", gymId: 1 }, [bookedId]],
    ["an online class that starts late", { format: "LIVE_STREAM", gymId: null }, []],
    ["an online class", { format: "LIVE_STREAM", gymId: null, liveStreamStartTime: 1 }, [bookedId]],
  ];
  for (const [name, place, missingIds] of cases) {
    const backend = createBackend("test");
    const { db, now } = backend;
    // Any future class of the instructor will do, as it only supplies the fields that the test
    // doesn't set itself.
    const [template] = db.classes.findBy("instructorId", instructorId, { from: now() + day });
    assert(template);
    const times = { startTime: now() + hour, endTime: now() + 2 * hour };
    // `liveStreamStartTime` comes after `place` on purpose, so no stream has started yet. The
    // update after the clock moves applies `place` again and starts the stream in the last case
    // only.
    const row = db.classes.insert({
      ...template,
      id: undefined,
      ...times,
      ...place,
      liveStreamStartTime: null,
    });
    const common = { classId: row.id, calendarEventId: null, createdTime: now(), paidAmount: null };
    // The instructor gets a booking and later a view too, but must not appear in either list.
    for (const userId of [instructorId, seenId, bookedId]) db.bookings.insert({ ...common, userId });
    const listIds = () =>
      [listAttendees, listNoShows].map((listUsers) => listUsers(backend, row).map(({ id }) => id));
    assert.deepEqual(listIds(), [[seenId, bookedId], []], name);

    // Moves the clock exactly to the start time, which already has to count as begun.
    backend.moveClock(hour);
    db.classes.update(row.id, place);
    // The newcomer gets no view, so only they can turn into a no-show.
    for (const userId of [instructorId, seenId]) {
      db.classViews.insert({
        classId: row.id,
        userId,
        anonymousUserId: null,
        status: "WATCHING",
        viewedTime: now(),
        expiresTime: now() + hour,
      });
    }
    // For the class at a venue, this leaves the member as the attendee and the newcomer as the
    // no-show. For the stream that starts late, both remain attendees.
    const attendeeIds = [seenId, bookedId].filter((id) => !missingIds.includes(id));
    assert.deepEqual(listIds(), [attendeeIds, missingIds], name);
  }
});

test("notifications only announce videos that have been processed", () => {
  const { db } = createBackend("test");
  const classIds = db.notifications
    .all()
    .flatMap(({ subject }) => (subject?.field === "videoUploadProcessed" ? subject.id : []));
  // Without this check, the loop below would pass without testing anything if the seed had no such
  // notification.
  assert.equal(classIds.length, 1);
  for (const id of classIds) assert.ok(db.classVideos.findBy("classId", id).length);
});
