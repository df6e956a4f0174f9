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

/** The longest possible duration of a class. To find all classes that aren't over yet, it is enough to search this far back. */
export const maxClassDuration = 12 * hour;

/**
 * The maximum time by which a live stream is expected to start early. Such a class can be over before its planned
 * start, so searches for classes that are over also look this far ahead.
 */
export const maxEarlyStart = hour;

export const isLiveNow = ({ liveStreamStartTime, liveStreamEndTime, isCancelled }: Class): boolean =>
  liveStreamStartTime !== null && liveStreamEndTime === null && !isCancelled;

/**
 * Returns the status of a class. Once its live stream has started, the start and end of the stream count instead of the
 * planned times. An uploaded video counts as over from its start time on, because it can be watched from then on.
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
 * Returns whether a class has really begun. An online class only begins when its live stream starts, even if that is
 * late. If it is never streamed, it counts as begun once its planned time is over.
 */
export const hasClassBegun = (row: Class, now: number): boolean => {
  const status = getClassStatus(row, now);
  const isLate = row.format === "LIVE_STREAM" && status === "DURING" && row.liveStreamStartTime === null;
  return status !== "BEFORE" && !isLate;
};

/**
 * Returns the sort value for trending classes. The value is higher for newer classes and for those with more viewers:
 * twice as many viewers add as much as being one day newer. The value doesn't depend on the current time, so it only
 * changes with the number of viewers.
 */
export const getTrendScore = (liveStreamStartTime: number | null, viewersTotal: number): number =>
  liveStreamStartTime === null ? 0 : liveStreamStartTime / day + Math.log2(1 + viewersTotal);

/** Returns the class. Rejects the request unless the signed-in user is its instructor. */
export const requireOwnClass = (context: Context, classId: number): Class => {
  const row = context.db.classes.getOrThrow(classId);
  return row.instructorId === requireViewer(context).id ? row : rejectAsForbidden();
};

/**
 * Publishes an event for each class whose planned time has just ended. Classes that were streamed live are left out,
 * because `endStream` publishes their end.
 */
export const publishEndedClasses = ({ db, publish }: Backend, { from, to }: Required<Span>) => {
  for (const row of db.classes.all({ from: from - maxClassDuration, to: to + maxEarlyStart })) {
    if (row.liveStreamEndTime !== null || row.isCancelled || row.isVideoUploaded) continue;
    if (getClassStatus(row, to) === "AFTER" && getClassStatus(row, from - 1) !== "AFTER")
      publish("classOver", row);
  }
};

/**
 * Returns the users to whom the given records, such as bookings, belong. Leaves out duplicates and the instructor of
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
 * Returns whether an in-person class takes place outside the venues. Nobody has to check in for such a class, so
 * everybody who booked it counts as present.
 */
export const isOutsideVenues = ({ format, gymId }: Class): boolean =>
  format === "IN_PERSON" && gymId === null;

const listPresentUsers = (db: Tables, row: Class): User[] => [
  ...listViewers(db, listViewsOfClass(db, row)),
  ...listCheckedInUsers(db, row),
];

/**
 * Returns the members who booked the class, but haven't watched it or checked in for it so far. The list is empty until
 * the class begins, and for classes without check-in.
 */
export const listNoShows = ({ db, now }: Backend, row: Class): User[] => {
  if (isOutsideVenues(row) || !hasClassBegun(row, now())) return [];
  const presentUsers = new Set(listPresentUsers(db, row));
  return listBookedUsers(db, row).filter((user) => !presentUsers.has(user));
};

/** Returns the members who came to the class. Until the class begins, everybody who booked it counts as an attendee. */
export const listAttendees = (backend: Backend, row: Class): User[] => {
  const { db } = backend;
  const noShows = new Set(listNoShows(backend, row));
  return [...new Set([...listPresentUsers(db, row), ...listBookedUsers(db, row)])].filter(
    (user) => !noShows.has(user),
  );
};

/** Finds the member's review of a class. The review is empty if the member closed the review prompt without an answer. */
export const findClassReview = (
  db: Tables,
  classId: number,
  userId: number | undefined,
): Review | undefined =>
  db.classReviews.findBy("classId", classId).find((review) => review.userId === userId);

/**
 * Returns the reviews of a class or by a member, newest first. Without these filters, returns the reviews of the
 * signed-in instructor's classes. The list includes the empty reviews of members who closed the review prompt without
 * an answer.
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
 * Returns the rating, or null if none was sent. Rejects invalid ratings. 0 is valid, and means that the member gave no
 * rating.
 */
const parseRating = (rating: number | null | undefined): number | null => {
  if (rating == null) return null;
  return rating >= 0 && rating <= 5 ? rating : rejectRequest("A rating is from 1 to 5");
};

/**
 * Stores the member's review of a class, and replaces an earlier one. An empty review only means that the member closed
 * the review prompt, so it never replaces an earlier review.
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
