import type { Backend, Tables } from "../../backend/backend.ts";
import { type Context, requireViewer } from "../../backend/context.ts";
import { rejectAsForbidden, rejectRequest } from "../../backend/rejections.ts";
import type { Span } from "../../backend/table.ts";
import { day, hour } from "../../backend/time.ts";
import type { ClassReviewsFeedInput, ClassStatus, LeaveClassReviewInput } from "../../schema.generated.ts";
import type { UserRow } from "../accounts/records.ts";
import { notify } from "../messages/rules.ts";
import { listViewers, listViewsOfClass } from "../streaming/views.ts";
import { reviewGym } from "../venues/rules.ts";
import type { ClassReviewRow, ClassRow } from "./records.ts";

type Class = Readonly<ClassRow>;
type Review = Readonly<ClassReviewRow>;
type User = Readonly<UserRow>;

/** No class lasts longer: it bounds how far back to look for those that are not over yet. */
export const maxClassDuration = 12 * hour;

/** A stream may begin, and even end, so long before its class was to begin. */
export const maxEarlyStart = hour;

/** On air now. */
export const isLiveNow = ({ liveStreamStartTime, liveStreamEndTime, isCancelled }: Class): boolean =>
  liveStreamStartTime !== null && liveStreamEndTime === null && !isCancelled;

/** A stream decides for itself when it begins and ends; an uploaded video can be watched from its start on. */
export const getClassStatus = (row: Class, now: number): ClassStatus => {
  const { startTime, endTime, hasPlannedStatus, liveStreamEndTime, isVideoUploaded } = row;
  if (isVideoUploaded) return startTime > now ? "BEFORE" : "AFTER";
  if (!hasPlannedStatus) {
    if (liveStreamEndTime !== null && liveStreamEndTime <= now) return "AFTER";
    if (isLiveNow(row)) return "DURING";
  }
  if (startTime > now) return "BEFORE";
  return endTime !== null && endTime <= now ? "AFTER" : "DURING";
};

/**
 * For those who hold or booked it, an online class begins when it goes on air, however late that is, or never does and
 * is over.
 */
export const hasBegun = (row: Class, now: number): boolean => {
  const status = getClassStatus(row, now);
  const isLate = row.format === "LIVE_STREAM" && status === "DURING" && row.liveStreamStartTime === null;
  return status !== "BEFORE" && !isLate;
};

/** Twice as many viewers weigh as much as being a day newer. It changes with the viewers only, never with the time. */
export const getTrendScore = (liveStreamStartTime: number | null, viewersTotal: number): number =>
  liveStreamStartTime === null ? 0 : liveStreamStartTime / day + Math.log2(1 + viewersTotal);

/** The class, for what only its own instructor may do or see. */
export const requireOwnClass = (context: Context, classId: number): Class => {
  const row = context.db.classes.getOrThrow(classId);
  return row.instructorId === requireViewer(context).id ? row : rejectAsForbidden();
};

/** Tells those who listen of every class whose time has just run out. A live stream tells of its end itself. */
export const publishEndedClasses = ({ db, publish }: Backend, { from, to }: Required<Span>) => {
  for (const row of db.classes.all({ from: from - maxClassDuration, to: to + maxEarlyStart })) {
    if (row.liveStreamEndTime !== null || row.isCancelled || row.isVideoUploaded) continue;
    if (getClassStatus(row, to) === "AFTER" && getClassStatus(row, from - 1) !== "AFTER")
      publish("classOver", row);
  }
};

/** Each once. Whoever holds the class isn't among its people. */
const listUsersExceptInstructor = (
  db: Tables,
  { instructorId }: Class,
  records: readonly { userId: number }[],
): User[] => {
  const ids = new Set(records.map(({ userId }) => userId));
  return [...ids].filter((id) => id !== instructorId).map((id) => db.users.getOrThrow(id));
};

/** The members who booked, in the order in which they did. */
export const listBookedUsers = (db: Tables, row: Class): User[] =>
  listUsersExceptInstructor(db, row, db.bookings.findBy("classId", row.id));

/** The members who checked in for the class. */
export const listCheckedInUsers = (db: Tables, row: Class): User[] =>
  listUsersExceptInstructor(db, row, db.checkins.findBy("classId", row.id));

/** Nobody checks in outside the venues: who booked a class there came. */
export const isWithoutCheckin = ({ format, gymId }: Class): boolean =>
  format === "IN_PERSON" && gymId === null;

const listPresentUsers = (db: Tables, row: Class): User[] => [
  ...listViewers(db, listViewsOfClass(db, row)),
  ...listCheckedInUsers(db, row),
];

/** The members who booked a class that has begun, and neither watched it nor checked in for it, up to now. */
export const listNoShows = ({ db, now }: Backend, row: Class): User[] => {
  if (isWithoutCheckin(row) || !hasBegun(row, now())) return [];
  const presentUsers = new Set(listPresentUsers(db, row));
  return listBookedUsers(db, row).filter((user) => !presentUsers.has(user));
};

/** Who came or, as long as the class hasn't begun, is about to. */
export const listAttendees = (backend: Backend, row: Class): User[] => {
  const { db } = backend;
  const noShows = new Set(listNoShows(backend, row));
  return [...new Set([...listPresentUsers(db, row), ...listBookedUsers(db, row)])].filter(
    (user) => !noShows.has(user),
  );
};

/** The member's own review, also the empty one that is left of a question closed without an answer. */
export const findClassReview = (
  db: Tables,
  classId: number,
  userId: number | undefined,
): Review | undefined =>
  db.classReviews.findBy("classId", classId).find((review) => review.userId === userId);

/** Those of a class, of a member or else of the signed-in instructor's classes, newest first and with the empty ones. */
export const listClassReviews = (
  { db, viewer }: Context,
  { classId, userId, timeRange }: ClassReviewsFeedInput,
): Review[] => {
  const span = { from: timeRange?.start, to: timeRange?.end };
  const findReviews = (): Review[] => {
    if (classId != null) return db.classReviews.findBy("classId", classId, span);
    if (userId != null) return db.classReviews.findBy("userId", userId, span);
    return db.classReviews.findBy("instructorId", viewer?.id, span);
  };
  return findReviews()
    .filter((review) => userId == null || review.userId === userId)
    .reverse();
};

/** A number of stars; 0 and null mean that none was given. */
const parseRating = (rating: number | null | undefined): number | null => {
  if (rating == null) return null;
  return rating >= 0 && rating <= 5 ? rating : rejectRequest("A rating is from 1 to 5");
};

/** Stores the member's one review. Closing the question sends an empty one, which replaces nothing. */
export const reviewClass = (backend: Backend, row: Class, userId: number, input: LeaveClassReviewInput) => {
  const { db } = backend;
  const rating = parseRating(input.classRating);
  const streamQualityRating = parseRating(input.streamQualityRating);
  const venueRating = parseRating(input.venueRating);
  const feedback = input.feedback?.trim() || null;
  const isDismissal = [rating, streamQualityRating, venueRating, feedback].every((part) => part === null);
  const previous = findClassReview(db, row.id, userId);
  if (previous && isDismissal) return;
  const isFirst = !isDismissal && (previous?.isDismissal ?? true);

  const values = {
    rating,
    streamQualityRating,
    venueRating,
    feedback,
    isDismissal,
    createdTime: backend.now(),
  };
  const { instructorId, gymId } = row;
  const stored = previous
    ? db.classReviews.update(previous.id, values)
    : db.classReviews.insert({ classId: row.id, userId, instructorId, ...values });
  if (gymId !== null && venueRating) reviewGym(backend, { gymId, userId, rating: venueRating });
  if (isFirst && instructorId !== null && instructorId !== userId) {
    notify(backend, instructorId, { field: "classReview", id: stored.id });
  }
};
