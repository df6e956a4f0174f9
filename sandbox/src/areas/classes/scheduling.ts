/** How classes and their templates come about, change and go. */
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
import type { Context } from "../../world/context.ts";
import { storePhoto } from "../../world/photos.ts";
import { notAllowed, refuse } from "../../world/refusals.ts";
import { minute } from "../../world/time.ts";
import type { World } from "../../world/world.ts";
import { needInstructor } from "../instructors/rules.ts";
import type { NotificationSubject } from "../messages/records.ts";
import { notify } from "../messages/rules.ts";
import { endStream } from "../streaming/rules.ts";
import type { ClassDetailRow, ClassRow, ClassScheduleRow } from "./records.ts";
import { getStatus, hasBegun, isLiveNow, longestClass } from "./rules.ts";

type Class = Readonly<ClassRow>;
type ClassDetail = Readonly<ClassDetailRow>;
type ClassTemplate = Omit<ClassRow, "id" | "startTime" | "endTime" | "repeatRuleId">;

/** What every class begins with, until somebody books it or it goes on air. */
export const newClass = {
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

/** In the order in which dates count them. */
export const weekdays: Weekday[] = [
  "SUNDAY",
  "MONDAY",
  "TUESDAY",
  "WEDNESDAY",
  "THURSDAY",
  "FRIDAY",
  "SATURDAY",
];

/** How far ahead a weekly series is planned. */
const weeksAhead = 12;
const usualMinutes = 60;

/** The template, for the instructor whose it is. */
export const needOwnDetail = (context: Context, id: number): ClassDetail => {
  const detail = context.db.classDetails.need(id);
  return detail.instructorId === needInstructor(context).id ? detail : notAllowed();
};

const needFuture = ({ now }: World, startTime: number) => {
  if (startTime <= now()) refuse("StartTime must be in the future");
};

/** Minutes as they are sent, in seconds. */
const readDuration = (minutes: number): number => {
  const duration = minutes * minute;
  return duration > 0 && duration <= longestClass ? duration : refuse("This duration is not possible");
};

const readCapacity = (capacity: number | null | undefined): number =>
  capacity != null && capacity > 0 ? capacity : refuse("A limited capacity needs a number of places");

/** An online class has neither place nor price, whatever is sent with it. */
const readClass = (
  { db }: Context,
  { name, photo, activityId, instructorId, id: classDetailId, isActive }: ClassDetail,
  input: CreateClassInput | CreateClassScheduleInput,
): ClassTemplate => {
  if (!isActive) refuse("This template was deleted");
  const { capacity, description, directions, dropInPrice, equipmentNeeded, format, googlePlaceId } = input;
  const isInPerson = format === "IN_PERSON";
  const hasLimitedCapacity = isInPerson && input.hasLimitedCapacity;
  return {
    ...newClass,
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
    googlePlaceId: isInPerson && googlePlaceId ? db.googlePlaces.need(googlePlaceId).id : null,
    directions: (isInPerson && directions) || null,
    dropInPrice: (isInPerson && dropInPrice) || null,
    hasLimitedCapacity,
    totalCapacity: hasLimitedCapacity ? readCapacity(capacity) : null,
  };
};

export const createClass = (context: Context, input: CreateClassInput): Class => {
  const { db, world } = context;
  const { startTime, isVideoPublic } = input;
  const template = readClass(context, needOwnDetail(context, input.classDetailId), input);
  const endTime = startTime + readDuration(input.duration ?? usualMinutes);
  needFuture(world, startTime);
  const row = db.classes.insert({ ...template, startTime, endTime, isVideoPublic, repeatRuleId: null });
  world.publish("classAdded", row);
  return row;
};

/** The rule's next times from a moment on, on the clock of this machine: its instructors live where it stands. */
const findWeeklyTimes = ({ day, time }: RepeatRuleInput, from: number): number[] => {
  const [hours = 0, minutes = 0] = time.split(":").map(Number);
  const date = new Date(from * 1000);
  // The form's start time carries the second at which the form was opened.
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
  const { db, world } = context;
  const detail = needOwnDetail(context, input.classDetailId);
  const template = readClass(context, detail, input);
  const duration = readDuration(input.duration ?? usualMinutes);
  needFuture(world, input.startTime);
  // Two equal rules would hold two classes at once.
  const rules = new Map(input.repeatRules.map((rule) => [`${rule.day} ${rule.time}`, rule]));
  if (rules.size === 0) refuse("A series needs a repeat rule");
  for (const { time } of rules.values()) {
    if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(time)) refuse(`"${time}" is no time of day`);
  }

  const series = db.classSchedules.insert({ instructorId: detail.instructorId, classDetailId: detail.id });
  const rows = [...rules.values()].flatMap((rule) => {
    const { id: repeatRuleId } = db.repeatRules.insert({ ...rule, classScheduleId: series.id });
    return findWeeklyTimes(rule, input.startTime).map((startTime) =>
      db.classes.insert({ ...template, startTime, endTime: startTime + duration, repeatRuleId }),
    );
  });
  // Whoever listens reads the whole schedule anew, so one event does for the series.
  if (rows[0]) world.publish("classAdded", rows[0]);
  return series;
};

const notifyBooked = (world: World, classId: number, subject: NotificationSubject) => {
  for (const { userId } of world.db.bookings.by("classId", classId)) notify(world, userId, subject);
};

/** What is settled once a class has begun, and what else once it is over. */
const timeFields = ["startTime", "endTime"] as const;
const placeFields = ["googlePlaceId", "directions", "hasLimitedCapacity", "totalCapacity"] as const;

/** Only what is changed is checked: the form sends every value, also of a class that began long ago. */
export const updateClass = (world: World, row: Class, input: UpdateClassInput): Class => {
  const { db } = world;
  const { name, description, equipmentNeeded, skillLevel, startTime, capacity, duration, googlePlaceId } =
    input;
  if (!name.trim()) refuse("A class needs a name");
  const isMoved = startTime !== row.startTime;
  if (isMoved) needFuture(world, startTime);

  let endTime = row.endTime;
  if (endTime !== null) {
    const length = endTime - row.startTime;
    const isResized = duration != null && duration !== Math.trunc(length / minute);
    if (isMoved || isResized) endTime = startTime + (isResized ? readDuration(duration) : length);
  }

  const isInPerson = row.format === "IN_PERSON";
  const hasLimitedCapacity = isInPerson && input.hasLimitedCapacity;
  const totalCapacity = hasLimitedCapacity ? readCapacity(capacity ?? row.totalCapacity) : null;
  if (totalCapacity !== null && totalCapacity < db.bookings.by("classId", row.id).length) {
    refuse("More places are booked already");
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
    googlePlaceId: isInPerson && googlePlaceId ? db.googlePlaces.need(googlePlaceId).id : row.googlePlaceId,
    directions: isInPerson && input.directions !== undefined ? input.directions : row.directions,
  };
  const now = world.now();
  const settled = [
    ...(hasBegun(row, now) ? timeFields : []),
    ...(getStatus(row, now) === "AFTER" ? placeFields : []),
  ];
  if (settled.some((field) => changes[field] !== row[field])) refuse("It is too late for this change");
  const changed = db.classes.update(row.id, changes);
  const note = input.note?.trim();
  const subject: NotificationSubject = note
    ? { field: "classUpdatedWithNote", id: db.classUpdateNotes.insert({ classId: row.id, note }).id }
    : { field: "classUpdated", id: row.id };
  notifyBooked(world, row.id, subject);
  return changed;
};

/** Cancels a class that isn't over, and tells those who booked. */
export const cancelClass = (world: World, row: Class, note: string | null | undefined) => {
  if (row.isCancelled) return;
  if (getStatus(row, world.now()) === "AFTER") refuse("This class is over");
  if (isLiveNow(row)) endStream(world, row);
  world.db.classes.update(row.id, { isCancelled: true, cancellationNote: note?.trim() || null });
  notifyBooked(world, row.id, { field: "classCancelled", id: row.id });
  world.publish("classOver", row);
};

/** Cancels what is left of a weekly series. */
export const cancelSeries = (
  world: World,
  repeatRuleId: number,
  { endingTime, note }: CancelClassRepeatRuleInput,
) => {
  for (const row of world.db.classes.by("repeatRuleId", repeatRuleId, { from: endingTime + 1 })) {
    if (row.isActive && getStatus(row, world.now()) !== "AFTER") cancelClass(world, row, note);
  }
};

/** Takes a class out of every list; one that is still to come is cancelled first. */
export const deleteClass = (world: World, row: Class) => {
  world.db.classes.update(row.id, { isActive: false });
  if (row.isCancelled || getStatus(row, world.now()) === "AFTER") world.publish("classOver", row);
  else cancelClass(world, row, null);
};

export const createDetail = (context: Context, input: CreateClassDetailInput): ClassDetail => {
  const { db, world } = context;
  const { id: instructorId } = needInstructor(context);
  const { activityId, name, description, photo, equipmentNeeded = null, skillLevel = "ALL_LEVELS" } = input;
  if (!name.trim()) refuse("A class needs a name");
  return db.classDetails.insert({
    instructorId,
    name,
    description,
    equipmentNeeded,
    skillLevel,
    activityId: db.activities.need(activityId).id,
    photo: storePhoto(world, photo),
    isActive: true,
  });
};

export const updateDetail = (context: Context, input: UpdateClassDetailInput): ClassDetail => {
  const { db, world } = context;
  const { id, photo, equipmentNeeded, skillLevel } = needOwnDetail(context, input.id);
  if (!input.name.trim()) refuse("A class needs a name");
  return db.classDetails.update(id, {
    name: input.name,
    description: input.description,
    activityId: db.activities.need(input.activityId).id,
    photo: input.photo ? storePhoto(world, input.photo) : photo,
    equipmentNeeded: input.equipmentNeeded === undefined ? equipmentNeeded : input.equipmentNeeded,
    skillLevel: input.skillLevel ?? skillLevel,
  });
};

/** The classes still to come that were made from the template go with it. */
export const deleteDetail = (world: World, { id }: ClassDetail): ClassDetail => {
  const { db, now } = world;
  for (const row of db.classes.by("classDetailId", id, { from: now() + 1 })) {
    if (row.isActive) deleteClass(world, row);
  }
  return db.classDetails.update(id, { isActive: false });
};
