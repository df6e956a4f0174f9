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

/**
 * The longest possible duration of a class. Searches for classes that aren't over yet only have to look this
 * far back.
 */
export const maxClassDuration = 12 * hour;

/**
 * How far ahead searches for past classes look. A live stream can start early, and even end before its
 * planned start.
 */
export const maxEarlyStart = hour;

export const isLiveNow = ({ liveStreamStartTime, liveStreamEndTime, isCancelled }: Class): boolean =>
  liveStreamStartTime !== null && liveStreamEndTime === null && !isCancelled;

/**
 * Returns the status of a class. Once its live stream has started, the stream's times replace the planned
 * times. An uploaded video is "AFTER" as soon as it can be watched.
 */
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
 * Returns whether a class has really begun. An online class begins when its live stream starts, even if that
 * is late. Without a stream, it counts as begun after its planned end.
 */
export const hasClassBegun = (row: Class, now: number): boolean => {
  const status = getClassStatus(row, now);
  const isLate = row.format === "LIVE_STREAM" && status === "DURING" && row.liveStreamStartTime === null;
  return status !== "BEFORE" && !isLate;
};

/**
 * Returns the sort value for trending classes. New classes and those with many viewers get a higher value.
 * Twice as many viewers count as much as being one day newer. The current time isn't used, so that stored
 * values stay valid.
 */
export const getTrendScore = (liveStreamStartTime: number | null, viewersTotal: number): number =>
  liveStreamStartTime === null ? 0 : liveStreamStartTime / day + Math.log2(1 + viewersTotal);

/** Returns the class. Rejects the request unless the signed-in user is its instructor. */
export const requireOwnClass = (context: Context, classId: number): Class => {
  const row = context.db.classes.getOrThrow(classId);
  return row.instructorId === requireViewer(context).id ? row : rejectAsForbidden();
};

/**
 * Publishes an event for each class whose planned time has just ended. For live streams, `endStream`
 * publishes it.
 */
export const publishEndedClasses = ({ db, publish }: Backend, { from, to }: Required<Span>) => {
  for (const row of db.classes.all({ from: from - maxClassDuration, to: to + maxEarlyStart })) {
    if (row.liveStreamEndTime !== null || row.isCancelled || row.isVideoUploaded) continue;
    if (getClassStatus(row, to) === "AFTER" && getClassStatus(row, from - 1) !== "AFTER")
      publish("classOver", row);
  }
};

/**
 * Returns the users who own these records, for example bookings. Leaves out duplicates and the instructor of
 * the class.
 */
const listUsersExceptInstructor = (
  db: Tables,
  { instructorId }: Class,
  records: readonly { userId: number }[],
): User[] => {
  const ids = new Set(records.map(({ userId }) => userId));
  return [...ids].filter((id) => id !== instructorId).map((id) => db.users.getOrThrow(id));
};

/** Returns the members who booked the class, in the order of their bookings. */
export const listBookedUsers = (db: Tables, row: Class): User[] =>
  listUsersExceptInstructor(db, row, db.bookings.findBy("classId", row.id));

export const listCheckedInUsers = (db: Tables, row: Class): User[] =>
  listUsersExceptInstructor(db, row, db.checkins.findBy("classId", row.id));

/**
 * Returns whether an in-person class takes place outside the venues. Such a class has no check-in, so
 * everybody who booked it counts as present.
 */
export const isOutsideVenues = ({ format, gymId }: Class): boolean =>
  format === "IN_PERSON" && gymId === null;

const listPresentUsers = (db: Tables, row: Class): User[] => [
  ...listViewers(db, listViewsOfClass(db, row)),
  ...listCheckedInUsers(db, row),
];

/**
 * Returns the members who booked the class, but didn't come. Before the class begins, there are none. Classes
 * outside the venues never have any, because they have no check-in.
 */
export const listNoShows = ({ db, now }: Backend, row: Class): User[] => {
  if (isOutsideVenues(row) || !hasClassBegun(row, now())) return [];
  const presentUsers = new Set(listPresentUsers(db, row));
  return listBookedUsers(db, row).filter((user) => !presentUsers.has(user));
};

/** Returns the members who came to the class. Before the class begins, everybody who booked it counts. */
export const listAttendees = (backend: Backend, row: Class): User[] => {
  const { db } = backend;
  const noShows = new Set(listNoShows(backend, row));
  return [...new Set([...listPresentUsers(db, row), ...listBookedUsers(db, row)])].filter(
    (user) => !noShows.has(user),
  );
};

/** Finds the member's review of a class. The review is empty if the member only closed the review prompt. */
export const findClassReview = (
  db: Tables,
  classId: number,
  userId: number | undefined,
): Review | undefined =>
  db.classReviews.findBy("classId", classId).find((review) => review.userId === userId);

/**
 * Returns the reviews of a class or by a member, newest first. By default, returns the reviews of the
 * signed-in instructor's classes. Some reviews are empty, because the member only closed the review prompt.
 */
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

/**
 * Returns the rating; null if none was sent. Rejects invalid ratings, but accepts 0, which means "no rating".
 */
const parseRating = (rating: number | null | undefined): number | null => {
  if (rating == null) return null;
  return rating >= 0 && rating <= 5 ? rating : rejectRequest("A rating is from 1 to 5");
};

/**
 * Stores the member's review of a class, and replaces an earlier one. An empty review never replaces another,
 * because the member only closed the review prompt.
 */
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
