import assert from "node:assert/strict";
import { test } from "node:test";
import { isDeepStrictEqual } from "node:util";
import { createBackend } from "../../backend/backend.ts";
import { createContext } from "../../backend/context.ts";
import { day, hour, minute } from "../../backend/time.ts";
import type { ClassesFeedInput, CreateClassScheduleInput, UpdateClassInput } from "../../schema.generated.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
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

/** The instructor who is just starting has no classes but those of the test. */
const setUp = () => {
  const backend = createBackend("test");
  const { db, now } = backend;
  const createViewer = (id: number | null) =>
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
    createClassSchedule(createViewer(instructorId), {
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
  const listOwn = () => db.classes.findBy("instructorId", instructorId);
  return { backend, db, now, createViewer, detail, createSeries, listOwn };
};

test("a list holds what its reader may see", () => {
  const { backend, db, now, createViewer, createSeries, listOwn } = setUp();
  createSeries({ repeatRules: [{ day: "MONDAY", time: "07:00" }] });
  const [template] = listOwn();
  assert.ok(template?.isVideoPublic);
  for (const row of listOwn()) db.classes.delete(row.id);
  const add = (name: string, hours: number, changes: Partial<ClassRow> = {}) => {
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
  add("recording", -50, recorded);
  const unlisted = add("unlisted", -49, { ...recorded, isVideoPublic: false });
  add("upload", -48, { isVideoUploaded: true, endTime: null });
  add("late", -0.5);
  add("next", 1);
  add("cancelled", 2, { isCancelled: true });
  add("deleted", 3, { isActive: false });
  add("later", 30);
  db.stars.insert({ classId: unlisted.id, userId: memberId, createdTime: now() });
  followInstructor(backend, db.instructors.getOrThrow(instructorId), memberId);

  const everything = { includeUnlisted: true, includeInactive: true, includeCancelled: true };
  const fromNow = { startTimeRange: { start: now(), end: now() + day }, isOver: false };
  const cases: [number | null, ClassesFeedInput, string][] = [
    [null, { instructorId }, "recording late next later"],
    [memberId, { instructorId, ...everything }, "recording late next cancelled later"],
    [
      instructorId,
      { instructorId, ...everything },
      "recording unlisted upload late next cancelled deleted later",
    ],
    [memberId, { instructorId, ...fromNow }, "next"],
    [null, { instructorId, isVideo: true, orderBy: { field: "startTime", direction: "DESC" } }, "recording"],
    [memberId, { isStarred: true, instructorId }, "unlisted"],
    [memberId, { isFavorite: true, instructorId, isOver: false, first: 1, offset: 1 }, "next"],
    [memberId, { instructorId, onlyMySchedule: true }, ""],
    [null, { instructorId, search: "vinyasa next" }, ""],
    [null, { instructorId, search: "theo" }, "recording late next later"],
  ];
  for (const [viewerId, input, names] of cases) {
    const { items } = listClasses(createViewer(viewerId), { orderBy: { field: "startTime" }, ...input });
    assert.equal(items.map(({ name }) => name).join(" "), names, JSON.stringify({ viewerId, input }));
  }
  assert.equal(listClasses(createViewer(null), { instructorId, first: 1 }).total, 4);
});

test("there is always a class on air, and one that begins soon", () => {
  const { now, createViewer } = setUp();
  const { items } = listClasses(createViewer(null), {
    isOver: false,
    includeFormats: ["LIVE_STREAM"],
    excludeLowRatedInstructors: true,
    startTimeRange: { start: now() - 3 * hour, end: now() + 30 * minute },
  });
  assert.ok(items.some(({ liveStreamStartTime }) => liveStreamStartTime !== null));
  assert.ok(items.some(({ startTime }) => startTime > now()));
});

test("a weekly series is planned on its days, and the rest of it can be cancelled", () => {
  const { backend, db, now, detail, createSeries, listOwn } = setUp();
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

  const times = listOwn().map(({ startTime }) => new Date(startTime * 1000));
  assert.equal(times.length, 24);
  assert.deepEqual(
    new Set(times.map((time) => `${time.getDay()} ${time.getHours()}:${time.getMinutes()}`)),
    new Set(["1 7:0", "4 18:30"]),
  );
  const [first, second, third] = listOwn().filter(
    ({ repeatRuleId }) => repeatRuleId === listOwn()[0]?.repeatRuleId,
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
  assert.ok(listOwn().every(({ isActive }) => !isActive));
});

test("what has begun keeps its time, and what is over its place, too", () => {
  const { backend, db, now, createSeries, listOwn } = setUp();
  createSeries({
    format: "IN_PERSON",
    googlePlaceId: "sligo-creek",
    repeatRules: [{ day: "MONDAY", time: "07:00" }],
  });
  const [row] = listOwn();
  assert.ok(row);
  const change = (changes: Partial<UpdateClassInput>) =>
    updateClass(backend, row, {
      id: row.id,
      name: "Slow Flow",
      description: "",
      equipmentNeeded: "",
      skillLevel: "EXPERT",
      startTime: row.startTime,
      duration: 45,
      hasLimitedCapacity: false,
      ...changes,
    });
  const move = (startTime: number) =>
    db.classes.update(row.id, { startTime, endTime: startTime + 45 * minute });
  assert.throws(() => change({ duration: 0 }), /duration is not possible/);

  move(now() - 10 * minute);
  for (const changes of [{ startTime: now() + day }, { duration: 60 }]) {
    assert.throws(() => change(changes), /too late/);
  }
  assert.throws(() => change({ startTime: now() - 1 }), { message: "StartTime must be in the future" });
  assert.equal(change({ googlePlaceId: "union-hall" }).googlePlaceId, "union-hall");

  move(now() - 2 * hour);
  for (const changes of [{ googlePlaceId: "sligo-creek" }, { capacity: 5, hasLimitedCapacity: true }]) {
    assert.throws(() => change(changes), /too late/);
  }
  assert.throws(() => cancelClass(backend, row, null), /is over/);
  assert.equal(change({ name: "Slower Flow" }).name, "Slower Flow");
  assert.equal(row.endTime, row.startTime + 45 * minute);

  // An online class begins when it goes on air.
  db.classes.update(row.id, { format: "LIVE_STREAM" });
  move(now() - 10 * minute);
  assert.equal(change({ startTime: now() + hour }).startTime, now() + hour);
  move(now() - 10 * minute);
  db.classes.update(row.id, { liveStreamStartTime: now() });
  assert.throws(() => change({ startTime: now() + hour }), /too late/);

  // A stream that has ended is over, whenever its class was to begin.
  db.classes.update(row.id, {
    liveStreamStartTime: now() - 60,
    liveStreamEndTime: now(),
  });
  move(now() + hour);
  assert.throws(() => change({ startTime: now() + day }), /too late/);
});

test("a member has one review of a class, which a dismissal neither replaces nor hides", () => {
  const { backend, db, createViewer, createSeries, listOwn } = setUp();
  createSeries({ repeatRules: [{ day: "MONDAY", time: "07:00" }] });
  const [row] = listOwn();
  assert.ok(row);
  const dismissal = { classId: row.id, classRating: null, feedback: "", streamQualityRating: null };
  const list = () =>
    listClassReviews(createViewer(instructorId), {}).map(({ rating, feedback }) => [rating, feedback]);

  reviewClass(backend, row, memberId, dismissal);
  assert.ok(findClassReview(db, row.id, memberId));
  assert.deepEqual(list(), [[null, null]]);
  reviewClass(backend, row, memberId, { classId: row.id, classRating: 3 });
  reviewClass(backend, row, memberId, { classId: row.id, classRating: 5, feedback: "Better every week" });
  reviewClass(backend, row, memberId, dismissal);
  assert.deepEqual(list(), [[5, "Better every week"]]);
  const subject = { field: "classReview", id: findClassReview(db, row.id, memberId)?.id };
  const told = db.notifications.findBy("userId", instructorId).map((notification) => notification.subject);
  assert.equal(told.filter((other) => isDeepStrictEqual(other, subject)).length, 1);
  assert.deepEqual(listClassReviews(createViewer(memberId), {}), []);
});
