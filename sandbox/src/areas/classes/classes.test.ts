import assert from "node:assert/strict";
import { test } from "node:test";
import { isDeepStrictEqual } from "node:util";
import { createBackend } from "../../backend/backend.ts";
import { createContext } from "../../backend/context.ts";
import { day, hour, minute } from "../../backend/time.ts";
import type { ClassesFeedInput, CreateClassScheduleInput, UpdateClassInput } from "../../schema.generated.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import { bookClass } from "../booking/rules.ts";
import { followInstructor } from "../instructors/rules.ts";
import { listClasses } from "./listing.ts";
import type { ClassRow } from "./records.ts";
import { findClassReview, listClassReviews, reviewClass } from "./rules.ts";
import {
  cancelClass,
  cancelSeries,
  createClassSchedule,
  deleteClassDetail,
  updateClass,
} from "./scheduling.ts";

const instructorId = getDemoUserId("newInstructor");
const memberId = getDemoUserId("member");

/** Uses an instructor without seeded classes, so that the test only finds its own classes. */
const setUp = () => {
  const backend = createBackend("test");
  const { db, now } = backend;
  const createViewerContext = (id: number | null) =>
    createContext(backend, id === null ? null : db.users.getOrThrow(id), "");
  const detail = db.classDetails.insert({
    instructorId,
    name: "Sunrise Vinyasa",
    photo: null,
    description: "",
    equipmentNeeded: null,
    skillLevel: null,
    activityId: 1,
    isActive: true,
  });
  const createSeries = (changes: Partial<CreateClassScheduleInput>) =>
    createClassSchedule(createViewerContext(instructorId), {
      classDetailId: detail.id,
      format: "LIVE_STREAM",
      startTime: now() + day,
      duration: 45,
      description: "",
      equipmentNeeded: "",
      hasLimitedCapacity: false,
      repeatRules: [],
      ...changes,
    });
  const listOwnClasses = () => db.classes.findBy("instructorId", instructorId);
  /** Creates a weekly series, and returns its first class. */
  const createInPersonClass = () => {
    createSeries({
      format: "IN_PERSON",
      googlePlaceId: "sligo-creek",
      repeatRules: [{ day: "MONDAY", time: "07:00" }],
    });
    const [row] = listOwnClasses();
    assert.ok(row);
    return row;
  };
  /** Updates a class of 45 minutes. Like the app, sends all values, with an empty text for a missing one. */
  const saveClassForm = (row: Readonly<ClassRow>, changes: Partial<UpdateClassInput>) =>
    updateClass(backend, row, {
      id: row.id,
      name: row.name,
      description: row.description,
      equipmentNeeded: row.equipmentNeeded ?? "",
      skillLevel: row.skillLevel ?? "ALL_LEVELS",
      startTime: row.startTime,
      duration: 45,
      hasLimitedCapacity: false,
      note: "",
      ...changes,
    });
  return {
    backend,
    db,
    now,
    createViewerContext,
    detail,
    createSeries,
    createInPersonClass,
    listOwnClasses,
    saveClassForm,
  };
};

test("a list only contains matching classes that the viewer can see", () => {
  const { backend, db, now, createViewerContext, createSeries, listOwnClasses } = setUp();
  createSeries({ repeatRules: [{ day: "MONDAY", time: "07:00" }] });
  const [template] = listOwnClasses();
  assert.ok(template?.isVideoPublic);
  for (const row of listOwnClasses()) db.classes.delete(row.id);
  const addClass = (name: string, hours: number, changes: Partial<ClassRow> = {}) => {
    const startTime = now() + hours * hour;
    return db.classes.insert({
      ...template,
      id: undefined,
      name,
      startTime,
      endTime: startTime + hour,
      ...changes,
    });
  };
  const recorded = { liveStreamStartTime: now() - 50 * hour, liveStreamEndTime: now() - 49 * hour };
  addClass("recording", -50, recorded);
  const unlisted = addClass("unlisted", -49, { ...recorded, isVideoPublic: false });
  addClass("upload", -48, { isVideoUploaded: true, endTime: null });
  addClass("late", -0.5);
  addClass("next", 1);
  addClass("cancelled", 2, { isCancelled: true });
  addClass("deleted", 3, { isActive: false });
  addClass("later", 30);
  db.starredClasses.insert({ classId: unlisted.id, userId: memberId, createdTime: now() });
  followInstructor(backend, db.instructors.getOrThrow(instructorId), memberId);

  const everything = { includeUnlisted: true, includeInactive: true, includeCancelled: true };
  const fromNow = { startTimeRange: { start: now(), end: now() + day }, isOver: false };
  const cases: [number | null, ClassesFeedInput, string][] = [
    [null, { instructorId }, "recording late next later"],
    [memberId, { instructorId, ...everything }, "recording late next cancelled later"],
    [instructorId, { instructorId, ...everything }, "recording unlisted late next cancelled deleted later"],
    [instructorId, { instructorId, isVideoUploaded: true }, "upload"],
    [memberId, { instructorId, ...fromNow }, "next"],
    [null, { instructorId, isVideo: true, orderBy: { field: "startTime", direction: "DESC" } }, "recording"],
    [memberId, { isStarred: true, instructorId }, "unlisted"],
    [memberId, { isFavorite: true, instructorId, isOver: false, first: 1, offset: 1 }, "next"],
    [memberId, { instructorId, onlyMySchedule: true }, ""],
    [null, { instructorId, search: "vinyasa next" }, ""],
    [null, { instructorId, search: "theo" }, "recording late next later"],
  ];
  for (const [viewerId, input, names] of cases) {
    const { items } = listClasses(createViewerContext(viewerId), {
      orderBy: { field: "startTime" },
      ...input,
    });
    assert.equal(items.map(({ name }) => name).join(" "), names, JSON.stringify({ viewerId, input }));
  }
  assert.equal(listClasses(createViewerContext(null), { instructorId, first: 1 }).total, 4);
});

test("the seed data always has a live class, and one that starts soon", () => {
  const { now, createViewerContext } = setUp();
  const { items } = listClasses(createViewerContext(null), {
    isOver: false,
    includeFormats: ["LIVE_STREAM"],
    excludeLowRatedInstructors: true,
    startTimeRange: { start: now() - 3 * hour, end: now() + 30 * minute },
  });
  assert.ok(items.some(({ liveStreamStartTime }) => liveStreamStartTime !== null));
  assert.ok(items.some(({ startTime }) => startTime > now()));
});

test("a weekly series creates classes on its days, and the remaining ones can be cancelled", () => {
  const { backend, db, now, detail, createSeries, listOwnClasses } = setUp();
  const repeatRules = [
    { day: "MONDAY", time: "07:00" },
    { day: "THURSDAY", time: "18:30" },
    { day: "MONDAY", time: "07:00" },
  ] as const;
  assert.throws(() => createSeries({ repeatRules: [...repeatRules], startTime: now() - 1 }), {
    message: "StartTime must be in the future",
  });
  assert.throws(() => createSeries({ repeatRules: [{ day: "MONDAY", time: "25:00" }] }), /no time of day/);
  createSeries({ repeatRules: [...repeatRules] });

  const times = listOwnClasses().map(({ startTime }) => new Date(startTime * 1000));
  assert.equal(times.length, 24);
  assert.deepEqual(
    new Set(times.map((time) => `${time.getDay()} ${time.getHours()}:${time.getMinutes()}`)),
    new Set(["1 7:0", "4 18:30"]),
  );
  const [first, second, third] = listOwnClasses().filter(
    ({ repeatRuleId }) => repeatRuleId === listOwnClasses()[0]?.repeatRuleId,
  );
  assert.ok(first?.repeatRuleId && second && third);
  db.bookings.insert({
    classId: third.id,
    userId: memberId,
    createdTime: now(),
    calendarEventId: null,
    paidAmount: null,
  });
  cancelSeries(backend, first.repeatRuleId, {
    id: first.repeatRuleId,
    endingTime: second.startTime - 1,
    note: "Sorry",
  });
  assert.deepEqual(
    [first, second, third].map(({ isCancelled }) => isCancelled),
    [false, true, true],
  );
  assert.deepEqual(db.notifications.findBy("userId", memberId).at(-1)?.subject, {
    field: "classCancelled",
    id: third.id,
  });

  deleteClassDetail(backend, detail);
  assert.ok(listOwnClasses().every(({ isActive }) => !isActive));
});

test("the time of a class can't change once it has begun, and its place can't change once it is over", () => {
  const { backend, db, now, createInPersonClass, saveClassForm } = setUp();
  const row = createInPersonClass();
  const changeClass = (changes: Partial<UpdateClassInput>) => saveClassForm(row, changes);
  const moveClass = (startTime: number) =>
    db.classes.update(row.id, { startTime, endTime: startTime + 45 * minute });
  assert.throws(() => changeClass({ duration: 0 }), /duration is not possible/);

  moveClass(now() - 10 * minute);
  for (const changes of [{ startTime: now() + day }, { duration: 60 }]) {
    assert.throws(() => changeClass(changes), /too late/);
  }
  assert.throws(() => changeClass({ startTime: now() - 1 }), { message: "StartTime must be in the future" });
  assert.equal(changeClass({ googlePlaceId: "union-hall" }).googlePlaceId, "union-hall");

  moveClass(now() - 2 * hour);
  for (const changes of [{ googlePlaceId: "sligo-creek" }, { capacity: 5, hasLimitedCapacity: true }]) {
    assert.throws(() => changeClass(changes), /too late/);
  }
  assert.throws(() => cancelClass(backend, row, null), /is over/);
  assert.equal(changeClass({ name: "Slower Flow" }).name, "Slower Flow");
  assert.equal(row.endTime, row.startTime + 45 * minute);

  // An online class only begins when its live stream starts. Until then, its time can still change.
  db.classes.update(row.id, { format: "LIVE_STREAM" });
  moveClass(now() - 10 * minute);
  const newStartTime = now() + hour;
  assert.equal(changeClass({ startTime: newStartTime }).startTime, newStartTime);
  moveClass(now() - 10 * minute);
  db.classes.update(row.id, { liveStreamStartTime: now() });
  assert.throws(() => changeClass({ startTime: now() + hour }), /too late/);

  // A class is over once its live stream has ended, even before the planned start.
  db.classes.update(row.id, {
    liveStreamStartTime: now() - 60,
    liveStreamEndTime: now(),
  });
  moveClass(now() + hour);
  assert.throws(() => changeClass({ startTime: now() + day }), /too late/);
});

test("saving a class only notifies the members who booked it if there is a change or a message", () => {
  const { backend, db, createInPersonClass, saveClassForm } = setUp();
  const row = createInPersonClass();
  db.classes.update(row.id, { equipmentNeeded: null });
  bookClass(backend, row, db.users.getOrThrow(memberId), null);
  const listSubjects = () => db.notifications.findBy("userId", memberId).map(({ subject }) => subject?.field);
  const earlierCount = listSubjects().length;

  saveClassForm(row, { directions: "", googlePlaceId: "sligo-creek", note: " " });
  assert.equal(listSubjects().length, earlierCount);
  saveClassForm(row, { directions: "Second gate" });
  saveClassForm(row, { note: "It may rain" });
  assert.deepEqual(listSubjects().slice(earlierCount), ["classUpdated", "classUpdatedWithNote"]);
});

test("a member has one review per class, and closing the review prompt doesn't replace it", () => {
  const { backend, db, createViewerContext, createSeries, listOwnClasses } = setUp();
  createSeries({ repeatRules: [{ day: "MONDAY", time: "07:00" }] });
  const [row] = listOwnClasses();
  assert.ok(row);
  const dismissal = { classId: row.id, classRating: null, feedback: "", streamQualityRating: null };
  const listReviews = () =>
    listClassReviews(createViewerContext(instructorId), {}).map(({ rating, feedback }) => [rating, feedback]);

  reviewClass(backend, row, memberId, dismissal);
  assert.ok(findClassReview(db, row.id, memberId));
  assert.deepEqual(listReviews(), [[null, null]]);
  reviewClass(backend, row, memberId, { classId: row.id, classRating: 3 });
  reviewClass(backend, row, memberId, { classId: row.id, classRating: 5, feedback: "Better every week" });
  reviewClass(backend, row, memberId, dismissal);
  assert.deepEqual(listReviews(), [[5, "Better every week"]]);
  const subject = { field: "classReview", id: findClassReview(db, row.id, memberId)?.id };
  const subjects = db.notifications
    .findBy("userId", instructorId)
    .map((notification) => notification.subject);
  assert.equal(subjects.filter((other) => isDeepStrictEqual(other, subject)).length, 1);
  assert.deepEqual(listClassReviews(createViewerContext(memberId), {}), []);
});
