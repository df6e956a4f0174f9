/** Finds the classes for all lists in the app, such as search results and schedules. */

import type { Tables } from "../../backend/backend.ts";
import type { Context, Position } from "../../backend/context.ts";
import { isWithin } from "../../backend/distance.ts";
import { filterAndPaginate } from "../../backend/pagination.ts";
import { type SortValue, sortBy } from "../../backend/sorting.ts";
import type { ClassesFeedInput, ClassesFeedOrderByField } from "../../schema.generated.ts";
import { doesNameMatch } from "../accounts/rules.ts";
import { isRatedLow } from "../instructors/rules.ts";
import { listViewsByUser } from "../streaming/views.ts";
import type { ClassRow } from "./records.ts";
import { getClassStatus, maxClassDuration, maxEarlyStart } from "./rules.ts";

type Class = Readonly<ClassRow>;
type Filter = (row: Class) => boolean;
type Search = ReturnType<typeof prepareSearch>;

const prepareSearch = ({ db, backend, viewer }: Context, input: ClassesFeedInput) => {
  const bookedIds = new Set(db.bookings.findBy("userId", viewer?.id).map(({ classId }) => classId));
  const starredIds = new Set(db.starredClasses.findBy("userId", viewer?.id).map(({ classId }) => classId));
  const viewedTimes = new Map(listViewsByUser(db, viewer?.id).map((view) => [view.classId, view.viewedTime]));
  const isOwn = viewer !== null && input.instructorId === viewer.id;
  return {
    db,
    input,
    now: backend.now(),
    bookedIds,
    starredIds,
    viewedTimes,
    followedIds: new Set(db.follows.findBy("userId", viewer?.id).map(({ instructorId }) => instructorId)),
    /**
     * The viewer's booked, saved or watched classes, if the list only shows one of these groups; otherwise
     * undefined
     */
    chosenIds: [
      ...(input.onlyMySchedule ? [bookedIds] : []),
      ...(input.isStarred ? [starredIds] : []),
      ...(input.hasViewed ? [viewedTimes] : []),
    ][0],
    /** Whether the list shows the signed-in instructor's own classes */
    isOwn,
  };
};

const generateTimeFilter =
  ({ input: { isOver, startTimeRange }, now }: Search): Filter =>
  (row) =>
    (isOver == null || (getClassStatus(row, now) === "AFTER") === isOver) &&
    (!startTimeRange || (row.startTime >= startTimeRange.start && row.startTime <= startTimeRange.end));

const generateKindFilter =
  ({ input }: Search): Filter =>
  (row) =>
    (input.type == null || row.type === input.type) &&
    !input.typesToExclude?.includes(row.type) &&
    (input.includeFormats?.includes(row.format) ?? true) &&
    (input.activityIds?.includes(row.activityId) ?? true) &&
    (input.isVideo == null || (row.liveStreamEndTime !== null || row.isVideoUploaded) === input.isVideo) &&
    (input.isVideoUploaded == null || row.isVideoUploaded === input.isVideoUploaded);

const generateHostFilter =
  ({ db, input, followedIds }: Search): Filter =>
  ({ gymId, instructorId, isHostedByQuorvale }) =>
    (input.instructorId == null || instructorId === input.instructorId) &&
    (input.gymId == null || gymId === input.gymId) &&
    (input.includeOwnedBy?.includes(gymId === null ? "INSTRUCTOR" : "VENUE") ?? true) &&
    (input.isHostedByQuorvale == null || isHostedByQuorvale === input.isHostedByQuorvale) &&
    (input.isElite == null || (db.gyms.get(gymId)?.isElite ?? false) === input.isElite) &&
    (!input.isFavorite || (instructorId !== null && followedIds.has(instructorId))) &&
    (!input.excludeLowRatedInstructors || instructorId === null || !isRatedLow(db, instructorId));

const generateViewerHistoryFilter =
  ({ input, bookedIds, starredIds, viewedTimes }: Search): Filter =>
  ({ id }) =>
    (!input.onlyMySchedule || bookedIds.has(id)) &&
    (input.isStarred == null || starredIds.has(id) === input.isStarred) &&
    (input.hasViewed == null || viewedTimes.has(id) === input.hasViewed);

/**
 * Returns a filter for the classes that the viewer can see. Deleted and unlisted classes are only visible to
 * their instructor. But unlisted classes still appear in a member's lists of booked, saved and watched
 * classes. While an uploaded video is processing, it only appears in the list of the instructor's uploads.
 */
const generateVisibilityFilter =
  ({ db, input, chosenIds, isOwn }: Search): Filter =>
  (row) => {
    if (row.isCancelled && !input.includeCancelled) return false;
    if (!row.isActive && !(isOwn && input.includeInactive)) return false;
    if (row.isVideoPublic === false && !chosenIds && !(isOwn && input.includeUnlisted)) return false;
    const isProcessing = row.isVideoUploaded && row.endTime === null;
    if (isProcessing && !(isOwn && input.isVideoUploaded)) return false;
    if (isOwn) return true;
    if (chosenIds) return true;
    const isAtFreeGym = db.gyms.get(row.gymId)?.isFree ?? false;
    const isApproved = db.instructors.get(row.instructorId)?.isApproved ?? true;
    return (!isAtFreeGym || input.includeFreeGyms === true) && (isApproved || input.instructorId != null);
  };

/** Returns the position of an in-person class; null for an online class. */
const findClassPosition = (db: Tables, { gymId, googlePlaceId }: Class): Position | null => {
  const place = db.googlePlaces.get(googlePlaceId);
  return db.gyms.get(gymId) ?? (place ? { latitude: place.lat, longitude: place.long } : null);
};

/** Returns a filter that leaves out classes that are too far away. Online classes are never too far away. */
const generateDistanceFilter =
  ({ db, input: { lat = null, long = null, withinDistance } }: Search): Filter =>
  (row) =>
    row.format === "LIVE_STREAM" ||
    isWithin(withinDistance, { latitude: lat, longitude: long }, findClassPosition(db, row));

const generateNameFilter = ({ db, input }: Search): Filter => {
  const search = input.search?.trim();
  if (!search) return () => true;
  return ({ name, activityId, gymId, instructorId, instructor }) => {
    const { firstname, lastname } = db.users.get(instructorId) ?? { firstname: instructor, lastname: "" };
    const names = [
      name,
      db.activities.getOrThrow(activityId).name,
      db.gyms.get(gymId)?.name,
      `${firstname} ${lastname}`,
    ];
    return names.some((text) => text && doesNameMatch(text, search));
  };
};

const filters = [
  generateKindFilter,
  generateTimeFilter,
  generateViewerHistoryFilter,
  generateHostFilter,
  generateVisibilityFilter,
  generateDistanceFilter,
  generateNameFilter,
];

type Order = ClassesFeedOrderByField | "id";

/**
 * The sort orders for which the table already keeps a sorted list of classes. Each value is the field that
 * the list is sorted by.
 */
const rankings: Partial<Record<Order, "liveStreamViewersTotal" | "trend">> = {
  liveStreamViewersTotal: "liveStreamViewersTotal",
  trending: "trend",
};

/**
 * Returns classes in the requested order, not filtered yet. Reads them from the smallest suitable index, so
 * that fewer classes have to be filtered.
 */
const listSortedCandidates = ({
  db,
  input,
  now,
  viewedTimes,
  followedIds,
  chosenIds,
}: Search): Iterable<Class> => {
  const { instructorId, gymId, isFavorite, isOver, startTimeRange } = input;
  // By default, the most recently created classes come first.
  const { field, direction } = input.orderBy ?? { field: "id" };
  const isDescending = direction ? direction === "DESC" : field !== "startTime";

  const span = {
    from: Math.max(startTimeRange?.start ?? -Infinity, isOver === false ? now - maxClassDuration : -Infinity),
    to: Math.min(startTimeRange?.end ?? Infinity, isOver ? now + maxEarlyStart : Infinity),
  };
  const readSmallestIndex = (): Class[] | null => {
    if (chosenIds) return [...chosenIds.keys()].map((id) => db.classes.getOrThrow(id));
    if (instructorId != null) return db.classes.findBy("instructorId", instructorId, span);
    if (gymId != null) return db.classes.findBy("gymId", gymId, span);
    return isFavorite ? [...followedIds].flatMap((id) => db.classes.findBy("instructorId", id, span)) : null;
  };
  const rows = readSmallestIndex();
  const ranking = rankings[field];
  if (!rows && field === "startTime") return db.classes.iterate({ ...span, isDescending });
  if (!rows && ranking) return db.classes.iterateRanked(ranking, { isDescending });

  const values: Record<Order, (row: Class) => SortValue> = {
    id: ({ id }) => id,
    startTime: ({ startTime }) => startTime,
    liveStreamViewersTotal: ({ liveStreamViewersTotal }) => liveStreamViewersTotal,
    trending: ({ trend }) => trend,
    viewedTime: ({ id }) => viewedTimes.get(id) ?? null,
  };
  return sortBy(rows ?? db.classes.all(span), [{ value: values[field], isDescending }]);
};

/** Returns the requested page of the classes that match the input. */
export const listClasses = (context: Context, input: ClassesFeedInput) => {
  const search = prepareSearch(context, input);
  const rowFilters = filters.map((createFilter) => createFilter(search));
  return filterAndPaginate(
    listSortedCandidates(search),
    (row) => rowFilters.every((matchesFilter) => matchesFilter(row)),
    input,
  );
};
