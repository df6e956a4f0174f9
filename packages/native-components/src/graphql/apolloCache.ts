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
 * Whether a first page is already the complete list: no page size was requested, the server returned fewer rows than that, or as
 * many as the total.
 */
const isWholeList = (incoming: Rows, total: unknown, first: PageInput["first"]): boolean =>
  first == null || incoming.length < first || (typeof total === "number" && incoming.length >= total);

/**
 * Merges the pages of a list into one cached list. `list` is the name of the field with the rows. Pages that were requested with
 * an `offset` are appended. A refetched first page replaces the rows that it covers, and later pages stay unless
 * `keepsLaterPages` is false. Every other field, such as the total, gets its latest value.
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
    if (!keepsLaterPages || isWholeList(rows, incoming.total, first)) return { ...merged, [list]: rows };
    return { ...merged, [list]: mergeFirstPage(existingRows, rows) };
  };

/**
 * `filters` are the input fields for which the server returns another list. Each combination of their values is cached
 * separately. `offset` must not be one of them, as all pages belong to the same list.
 */
const pagedField = (list: string, filters: string[], keepsLaterPages?: boolean): FieldPolicy<Feed> => ({
  keyArgs: filters.length > 0 && ["input", filters],
  merge: mergeArray(list, keepsLaterPages),
});

/**
 * Defines a query for a single record by its id. If a list has already loaded that record, the cache returns it at once. So a
 * place that the user has just chosen from a list shows without a delay.
 */
const recordById = (__typename: string, idName = "id"): FieldPolicy<Reference | null> => ({
  read: (existing, { args, toReference }) =>
    existing === undefined ? toReference({ __typename, id: args?.input[idName] }) : existing,
});

/**
 * Rounds a number when it is read. The server returns averages and distances with all their digits, and screens show them
 * unchanged.
 */
const rounded = (digits: number) => ({
  read: (value: number | null | undefined) => value && Number(value.toFixed(digits)),
});

const rating = rounded(1);

const venue = {
  fields: {
    distance: {
      ...rounded(2),
      // The server returns a distance only if the query contains a position. Other responses keep the cached distance.
      merge: (existing: number | null | undefined, incoming: number | null) => incoming ?? existing ?? null,
    },
    rating,
  },
};

/** The app's only cache, which all its clients share. */
export const apolloCache = new InMemoryCache({
  typePolicies: {
    // The id is that of the user, but the other fields are about one class. If viewers were stored by their id, those of
    // different classes would be merged into one record.
    ClassViewer: { keyFields: false },
    Class: { fields: { rating } },
    Gym: venue,
    Gym2: venue,
    Instructor: { fields: { rating } },
    Query: {
      fields: {
        activity: recordById("Activity"),
        classReviewsFeed: pagedField("classReviews", ["classId", "timeRange", "userId"]),
        // Later pages don't stay after a refetch, as they may contain members who have cancelled their booking.
        classScheduledAttendeesFeed: pagedField("scheduledAttendees", ["classId", "includeViewers"], false),
        classViewersFeed: pagedField("viewers", ["classId"]),
        classesFeed: pagedField("classes", [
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
        directMessageConversationsFeed: pagedField("conversations", []),
        directMessagesFeed: pagedField("directMessages", ["excludeSeen", "showOnePerUser", "userId"]),
        // The time and the position aren't filters. So the cached feed stays on screen while it refetches with new ones.
        feedFeed: pagedField("feed", ["first", "gymId", "showFriendsOnly", "userId"], false),
        googlePlace: recordById("GooglePlace", "googlePlaceId"),
        instructorSubscriptionsFeed: pagedField("instructorSubscriptions", ["productId", "status"]),
        instructorsFeed: pagedField("instructors", [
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
        // The position isn't a filter, as it doesn't change the list.
        notificationsFeed: pagedField("notifications", ["first", "showSeen"], false),
        tipsFeed: pagedField("tips", ["classId", "timeRange", "userId"]),
        usersFeed: pagedField("users", [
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
