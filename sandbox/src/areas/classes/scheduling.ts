/** Creates, changes, cancels and deletes classes and their templates. */

import type { Backend } from "../../backend/backend.ts";
import type { Context } from "../../backend/context.ts";
import { storePhoto } from "../../backend/photos.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import { minute } from "../../backend/time.ts";
import type {
  CancelClassRepeatRuleInput,
  CreateClassDetailInput,
  CreateClassInput,
  CreateClassScheduleInput,
  RepeatRuleInput,
  UpdateClassDetailInput,
  UpdateClassInput,
  Weekday,
} from "../../schema.generated.ts";
import { requireInstructor } from "../instructors/rules.ts";
import type { NotificationSubject } from "../messages/records.ts";
import { notify } from "../messages/rules.ts";
import { endStream } from "../streaming/rules.ts";
import type { ClassDetailRow, ClassRow, ClassScheduleRow } from "./records.ts";
import { getClassStatus, hasClassBegun, isLiveNow, maxClassDuration } from "./rules.ts";

type Class = Readonly<ClassRow>;
type ClassDetail = Readonly<ClassDetailRow>;
type ClassTemplate = Omit<ClassRow, "id" | "startTime" | "endTime" | "repeatRuleId">;

/** The initial values of every new class. */
export const classDefaults = {
  type: "CLASS",
  isHostedByQuorvale: false,
  isActive: true,
  isCancelled: false,
  cancellationNote: null,
  inviteeIds: [] as number[],
  liveStreamStartTime: null,
  liveStreamEndTime: null,
  streamKey: null,
  muxLiveStreamStatus: null,
  muxLiveStreamStatusLastUpdated: null,
  isVideoUploaded: false,
  isVideoPublic: true,
  liveStreamViewersTotal: 0,
  trend: 0,
} as const satisfies Partial<ClassRow>;

/** The weekdays, in the order of the numbers that `Date.getDay()` returns. */
export const weekdays: Weekday[] = [
  "SUNDAY",
  "MONDAY",
  "TUESDAY",
  "WEDNESDAY",
  "THURSDAY",
  "FRIDAY",
  "SATURDAY",
];

/** How many weeks of classes a new series gets. */
const weeksAhead = 12;
const defaultMinutes = 60;

/** Returns the template. Rejects the request unless the signed-in instructor owns it. */
export const requireOwnClassDetail = (context: Context, id: number): ClassDetail => {
  const detail = context.db.classDetails.getOrThrow(id);
  return detail.instructorId === requireInstructor(context).id ? detail : rejectAsForbidden();
};

const requireFutureTime = ({ now }: Backend, startTime: number) => {
  if (startTime <= now()) rejectRequest("StartTime must be in the future");
};

/** Converts a duration from minutes to seconds, and rejects impossible ones. */
const parseDuration = (minutes: number): number => {
  const duration = minutes * minute;
  return duration > 0 && duration <= maxClassDuration
    ? duration
    : rejectRequest("This duration is not possible");
};

const requireCapacity = (capacity: number | null | undefined): number =>
  capacity != null && capacity > 0 ? capacity : rejectRequest("A limited capacity needs a number of places");

/**
 * Returns the values of a new class, from its template and the input. For an online class, ignores the place,
 * price and capacity.
 */
const parseClassInput = (
  { db }: Context,
  { name, photo, activityId, instructorId, id: classDetailId, isActive }: ClassDetail,
  input: CreateClassInput | CreateClassScheduleInput,
): ClassTemplate => {
  if (!isActive) rejectRequest("This template was deleted");
  const { capacity, description, directions, dropInPrice, equipmentNeeded, format, googlePlaceId } = input;
  const isInPerson = format === "IN_PERSON";
  const hasLimitedCapacity = isInPerson && input.hasLimitedCapacity;
  return {
    ...classDefaults,
    name,
    photo,
    activityId,
    instructorId,
    classDetailId,
    description,
    equipmentNeeded,
    format,
    skillLevel: input.skillLevel ?? "ALL_LEVELS",
    gymId: null,
    instructor: null,
    googlePlaceId: isInPerson && googlePlaceId ? db.googlePlaces.getOrThrow(googlePlaceId).id : null,
    directions: (isInPerson && directions) || null,
    dropInPrice: (isInPerson && dropInPrice) || null,
    hasLimitedCapacity,
    totalCapacity: hasLimitedCapacity ? requireCapacity(capacity) : null,
  };
};

export const createClass = (context: Context, input: CreateClassInput): Class => {
  const { db, backend } = context;
  const { startTime, isVideoPublic } = input;
  const template = parseClassInput(context, requireOwnClassDetail(context, input.classDetailId), input);
  const endTime = startTime + parseDuration(input.duration ?? defaultMinutes);
  requireFutureTime(backend, startTime);
  const row = db.classes.insert({ ...template, startTime, endTime, isVideoPublic, repeatRuleId: null });
  backend.publish("classAdded", row);
  return row;
};

/**
 * Returns the next start times of a weekly rule. `time` is treated as local time on this machine, wherever
 * the instructor lives.
 */
const getWeeklyStartTimes = ({ day, time }: RepeatRuleInput, from: number): number[] => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const date = new Date(from * 1000);
  // Ignores the seconds of the start time. Otherwise, a class that starts in this very minute would count as
  // past, and the series would begin a week later.
  const earliest = date.setSeconds(0, 0);
  date.setDate(date.getDate() + ((weekdays.indexOf(day) - date.getDay() + 7) % 7));
  if (date.setHours(hours, minutes) < earliest) date.setDate(date.getDate() + 7);
  const firstDay = date.getDate();
  return Array.from({ length: weeksAhead }, (_, week) => new Date(date).setDate(firstDay + week * 7) / 1000);
};

export const createClassSchedule = (
  context: Context,
  input: CreateClassScheduleInput,
): Readonly<ClassScheduleRow> => {
  const { db, backend } = context;
  const detail = requireOwnClassDetail(context, input.classDetailId);
  const template = parseClassInput(context, detail, input);
  const duration = parseDuration(input.duration ?? defaultMinutes);
  requireFutureTime(backend, input.startTime);
  // Removes duplicate rules, which would create two classes at the same time.
  const rules = new Map(input.repeatRules.map((rule) => [`${rule.day} ${rule.time}`, rule]));
  if (rules.size === 0) rejectRequest("A series needs a repeat rule");
  for (const { time } of rules.values()) {
    if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(time)) rejectRequest(`"${time}" is no time of day`);
  }

  const series = db.classSchedules.insert({ instructorId: detail.instructorId, classDetailId: detail.id });
  const rows = [...rules.values()].flatMap((rule) => {
    const { id: repeatRuleId } = db.repeatRules.insert({ ...rule, classScheduleId: series.id });
    return getWeeklyStartTimes(rule, input.startTime).map((startTime) =>
      db.classes.insert({ ...template, startTime, endTime: startTime + duration, repeatRuleId }),
    );
  });
  // One event is enough for the whole series, because subscribers refetch the schedule.
  if (rows[0]) backend.publish("classAdded", rows[0]);
  return series;
};

const notifyBookedUsers = (backend: Backend, classId: number, subject: NotificationSubject) => {
  for (const { userId } of backend.db.bookings.findBy("classId", classId)) notify(backend, userId, subject);
};

/**
 * The fields of a class that its instructor can change. `timeFields` can't change once the class has begun,
 * and `placeFields` can't change once it is over.
 */
const textFields = ["name", "description", "equipmentNeeded", "skillLevel"] as const;
const timeFields = ["startTime", "endTime"] as const;
const placeFields = ["googlePlaceId", "directions", "hasLimitedCapacity", "totalCapacity"] as const;

/**
 * Updates a class. The app always sends all values, but only changed ones are validated. Otherwise, the old
 * start time of a class that has begun would be rejected.
 *
 * Notifies everybody who booked the class if something has changed or there is a note.
 */
export const updateClass = (backend: Backend, row: Class, input: UpdateClassInput): Class => {
  const { db } = backend;
  const { name, description, equipmentNeeded, skillLevel, startTime, capacity, duration, googlePlaceId } =
    input;
  if (!name.trim()) rejectRequest("A class needs a name");
  const isMoved = startTime !== row.startTime;
  if (isMoved) requireFutureTime(backend, startTime);

  let endTime = row.endTime;
  if (endTime !== null) {
    const length = endTime - row.startTime;
    const isResized = duration != null && duration !== Math.trunc(length / minute);
    if (isMoved || isResized) endTime = startTime + (isResized ? parseDuration(duration) : length);
  }

  const isInPerson = row.format === "IN_PERSON";
  const hasLimitedCapacity = isInPerson && input.hasLimitedCapacity;
  const totalCapacity = hasLimitedCapacity ? requireCapacity(capacity ?? row.totalCapacity) : null;
  if (totalCapacity !== null && totalCapacity < db.bookings.findBy("classId", row.id).length) {
    rejectRequest("More places are booked already");
  }

  const changes = {
    name,
    description,
    equipmentNeeded,
    skillLevel,
    startTime,
    endTime,
    hasLimitedCapacity,
    totalCapacity,
    googlePlaceId:
      isInPerson && googlePlaceId ? db.googlePlaces.getOrThrow(googlePlaceId).id : row.googlePlaceId,
    directions: isInPerson && input.directions !== undefined ? input.directions : row.directions,
  };
  // The app sends an empty text for a missing one.
  const hasChanged = (field: keyof typeof changes) => (changes[field] || null) !== (row[field] || null);
  const now = backend.now();
  const lockedFields = [
    ...(hasClassBegun(row, now) ? timeFields : []),
    ...(getClassStatus(row, now) === "AFTER" ? placeFields : []),
  ];
  if (lockedFields.some(hasChanged)) rejectRequest("It is too late for this change");
  const isChanged = [...textFields, ...timeFields, ...placeFields].some(hasChanged);
  const updatedClass = db.classes.update(row.id, changes);
  const note = input.note?.trim();
  if (note) {
    const { id } = db.classUpdateNotes.insert({ classId: row.id, note });
    notifyBookedUsers(backend, row.id, { field: "classUpdatedWithNote", id });
  } else if (isChanged) {
    notifyBookedUsers(backend, row.id, { field: "classUpdated", id: row.id });
  }
  return updatedClass;
};

/** Cancels a class that isn't over, and notifies everybody who booked it. */
export const cancelClass = (backend: Backend, row: Class, note: string | null | undefined) => {
  if (row.isCancelled) return;
  if (getClassStatus(row, backend.now()) === "AFTER") rejectRequest("This class is over");
  if (isLiveNow(row)) endStream(backend, row);
  backend.db.classes.update(row.id, { isCancelled: true, cancellationNote: note?.trim() || null });
  notifyBookedUsers(backend, row.id, { field: "classCancelled", id: row.id });
  backend.publish("classOver", row);
};

/** Cancels the classes of a weekly series that start after `endingTime`. */
export const cancelSeries = (
  backend: Backend,
  repeatRuleId: number,
  { endingTime, note }: CancelClassRepeatRuleInput,
) => {
  for (const row of backend.db.classes.findBy("repeatRuleId", repeatRuleId, { from: endingTime + 1 })) {
    if (row.isActive && getClassStatus(row, backend.now()) !== "AFTER") cancelClass(backend, row, note);
  }
};

/** Marks a class as deleted, which removes it from the lists. Also cancels the class if it isn't over. */
export const deleteClass = (backend: Backend, row: Class) => {
  backend.db.classes.update(row.id, { isActive: false });
  if (row.isCancelled || getClassStatus(row, backend.now()) === "AFTER") backend.publish("classOver", row);
  else cancelClass(backend, row, null);
};

export const createClassDetail = (context: Context, input: CreateClassDetailInput): ClassDetail => {
  const { db, backend } = context;
  const { id: instructorId } = requireInstructor(context);
  const { activityId, name, description, photo, equipmentNeeded = null, skillLevel = "ALL_LEVELS" } = input;
  if (!name.trim()) rejectRequest("A class needs a name");
  return db.classDetails.insert({
    instructorId,
    name,
    description,
    equipmentNeeded,
    skillLevel,
    activityId: db.activities.getOrThrow(activityId).id,
    photo: storePhoto(backend, photo),
    isActive: true,
  });
};

export const updateClassDetail = (context: Context, input: UpdateClassDetailInput): ClassDetail => {
  const { db, backend } = context;
  const { id, photo, equipmentNeeded, skillLevel } = requireOwnClassDetail(context, input.id);
  if (!input.name.trim()) rejectRequest("A class needs a name");
  return db.classDetails.update(id, {
    name: input.name,
    description: input.description,
    activityId: db.activities.getOrThrow(input.activityId).id,
    photo: input.photo ? storePhoto(backend, input.photo) : photo,
    equipmentNeeded: input.equipmentNeeded === undefined ? equipmentNeeded : input.equipmentNeeded,
    skillLevel: input.skillLevel ?? skillLevel,
  });
};

/** Deletes a template and the upcoming classes that were created from it. */
export const deleteClassDetail = (backend: Backend, { id }: ClassDetail): ClassDetail => {
  const { db, now } = backend;
  for (const row of db.classes.findBy("classDetailId", id, { from: now() + 1 })) {
    if (row.isActive) deleteClass(backend, row);
  }
  return db.classDetails.update(id, { isActive: false });
};
