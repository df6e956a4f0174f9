import {
  type FieldFunctionOptions,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
} from "@apollo/client/cache";
import { addArrays, addCachedFields, mergeFirstPage, type Rows } from "./mergeRows";

type Feed = { readonly [field: string]: unknown } | null;
type PageInput = { first?: number | null; offset?: number | null };

/**
 * Whether a first page already contains the complete list. This is the case if no page size was requested, if the server returned
 * fewer rows than requested, or if it returned as many rows as the list has in total.
 */
const isCompleteList = (incoming: Rows, total: unknown, first: PageInput["first"]): boolean =>
  first == null || incoming.length < first || (typeof total === "number" && incoming.length >= total);

/**
 * Creates the function that the cache uses to merge the pages of a list into one list. `list` is the name of the field that
 * contains the rows. Pages that were requested with an `offset` are appended. When the first page is refetched, it replaces the
 * rows that it covers. The later pages stay in the cache unless `keepsLaterPages` is false. All other fields, such as the total,
 * get their latest value.
 */
export const mergeArray =
  (list: string, keepsLaterPages = true) =>
  (existing: Feed | undefined, incoming: Feed, { args }: Pick<FieldFunctionOptions, "args">): Feed => {
    if (!existing || !incoming) return incoming ?? existing ?? null;
    const merged = { ...existing, ...incoming };
    const existingRows = existing[list] as Rows | null | undefined;
    const incomingRows = incoming[list] as Rows | null | undefined;
    if (!existingRows) return merged;
    if (!incomingRows) return { ...merged, [list]: existingRows };

    const { first, offset }: PageInput = args?.input ?? {};
    if (offset) return { ...merged, [list]: addArrays(existingRows, incomingRows) };
    const rows = addCachedFields(existingRows, incomingRows);
    if (!keepsLaterPages || isCompleteList(rows, incoming.total, first)) return { ...merged, [list]: rows };
    return { ...merged, [list]: mergeFirstPage(existingRows, rows) };
  };

/**
 * Defines how a paged list is cached. `filters` are the input fields that change the content of the list. Each combination of
 * their values has its own list in the cache. `offset` must not be one of them, because all pages belong to the same list.
 */
const createPagedFieldPolicy = (
  list: string,
  filters: string[],
  keepsLaterPages?: boolean,
): FieldPolicy<Feed> => ({
  keyArgs: filters.length > 0 && ["input", filters],
  merge: mergeArray(list, keepsLaterPages),
});

/**
 * Defines how a query for a single record by its id is cached. If a list has already loaded the record, the cache returns it at
 * once. For example, a place that the user has just chosen from a list appears without a delay.
 */
const createRecordPolicy = (__typename: string, idName = "id"): FieldPolicy<Reference | null> => ({
  read: (existing, { args, toReference }) =>
    existing === undefined ? toReference({ __typename, id: args?.input[idName] }) : existing,
});

/**
 * Rounds a number when it is read from the cache, because screens show it as it is. The server returns averages and distances
 * with many decimals.
 */
const createRoundingPolicy = (digits: number) => ({
  read: (value: number | null | undefined) => value && Number(value.toFixed(digits)),
});

const rating = createRoundingPolicy(1);

const venue = {
  fields: {
    distance: {
      ...createRoundingPolicy(2),
      // The server returns a distance only if the query contains a position. A response without a distance must not erase the
      // cached one.
      merge: (existing: number | null | undefined, incoming: number | null) => incoming ?? existing ?? null,
    },
    rating,
  },
};

/** The app's only cache. All API clients share it. */
export const apolloCache = new InMemoryCache({
  typePolicies: {
    // A `ClassViewer` has the same id as the user, but its other fields are about a single class. If the cache stored these
    // records by id, it would mix up the data of a user who has viewed several classes.
    ClassViewer: { keyFields: false },
    Class: { fields: { rating } },
    Gym: venue,
    Gym2: venue,
    Instructor: { fields: { rating } },
    Query: {
      fields: {
        activity: createRecordPolicy("Activity"),
        classReviewsFeed: createPagedFieldPolicy("classReviews", ["classId", "timeRange", "userId"]),
        // `false` removes the later pages after a refetch, because they may contain members who have cancelled their booking.
        classScheduledAttendeesFeed: createPagedFieldPolicy(
          "scheduledAttendees",
          ["classId", "includeViewers"],
          false,
        ),
        classViewersFeed: createPagedFieldPolicy("viewers", ["classId"]),
        classesFeed: createPagedFieldPolicy("classes", [
          "activityIds",
          "excludeLowRatedInstructors",
          "gymId",
          "hasViewed",
          "includeCancelled",
          "includeFormats",
          "includeFreeGyms",
          "includeInactive",
          "includeOwnedBy",
          "instructorId",
          "isElite",
          "isFavorite",
          "isHostedByQuorvale",
          "isOver",
          "isStarred",
          "isVideo",
          "isVideoUploaded",
          "lat",
          "long",
          "onlyMySchedule",
          "orderBy",
          "search",
          "startTimeRange",
          "type",
          "typesToExclude",
          "withinDistance",
        ]),
        directMessageConversationsFeed: createPagedFieldPolicy("conversations", []),
        directMessagesFeed: createPagedFieldPolicy("directMessages", [
          "excludeSeen",
          "showOnePerUser",
          "userId",
        ]),
        // The time and the position aren't listed as filters, so that the old feed stays on screen while the feed for a new time
        // or position is loading.
        feedFeed: createPagedFieldPolicy("feed", ["first", "gymId", "showFriendsOnly", "userId"], false),
        googlePlace: createRecordPolicy("GooglePlace", "googlePlaceId"),
        instructorSubscriptionsFeed: createPagedFieldPolicy("instructorSubscriptions", [
          "productId",
          "status",
        ]),
        instructorsFeed: createPagedFieldPolicy("instructors", [
          "activityId",
          "activityIds",
          "excludeLowRating",
          "isApproved",
          "isFavorite",
          "lat",
          "long",
          "orderBy",
          "search",
          "withinDistance",
        ]),
        // The position isn't listed as a filter, because it doesn't change the content of the list.
        notificationsFeed: createPagedFieldPolicy("notifications", ["first", "showSeen"], false),
        tipsFeed: createPagedFieldPolicy("tips", ["classId", "timeRange", "userId"]),
        usersFeed: createPagedFieldPolicy("users", [
          "facebookAccessToken",
          "orderBy",
          "search",
          "showFacebookFriendsOnly",
          "showFriendsOnly",
          "subscribedToInstructorId",
        ]),
      },
    },
  },
});
