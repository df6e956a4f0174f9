import {
  type FieldFunctionOptions,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
} from "@apollo/client/cache";
import { addArrays, addCachedFields, mergeFirstPage, type Rows } from "./mergeRows";

type Feed = { readonly [field: string]: unknown } | null;
type PageInput = { first?: number | null; offset?: number | null };

/** An answer without `offset` holds the whole list when it is as long as the total or shorter than was asked for. */
const isWholeList = (incoming: Rows, total: unknown, first: PageInput["first"]): boolean =>
  first == null || incoming.length < first || (typeof total === "number" && incoming.length >= total);

/**
 * Merges the answers to a paged list field: the list named here follows the server's order and grows by the pages asked
 * for with an `offset`; every other field, such as the total, is the newest one known. Later pages stay when the first one
 * is asked for again, unless `keepsLaterPages` is false.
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

/** `filters` are the inputs that make another list; page size and offset never do. */
const pagedField = (list: string, filters: string[], keepsLaterPages?: boolean): FieldPolicy<Feed> => ({
  keyArgs: filters.length > 0 && ["input", filters],
  merge: mergeArray(list, keepsLaterPages),
});

/**
 * One record, asked for by its id. Where a list has brought it already it is there at once: what was just chosen there isn't
 * missing until the answer comes.
 */
const recordById = (__typename: string, idName = "id"): FieldPolicy<Reference | null> => ({
  read: (existing, { args, toReference }) =>
    existing === undefined ? toReference({ __typename, id: args?.input[idName] }) : existing,
});

/** The server gives averages and distances in all their digits, and screens print them as they come. */
const rounded = (digits: number) => ({
  read: (value: number | null | undefined) => value && Number(value.toFixed(digits)),
});

const rating = rounded(1);

const venue = {
  fields: {
    distance: {
      ...rounded(2),
      // Only a query that tells the position gets one.
      merge: (existing: number | null | undefined, incoming: number | null) => incoming ?? existing ?? null,
    },
    rating,
  },
};

/** The one cache of the app, shared by every client that it builds. */
export const apolloCache = new InMemoryCache({
  typePolicies: {
    // Its id is the person's, but its other fields are about one class: as one record they would mix the classes up.
    ClassViewer: { keyFields: false },
    Class: { fields: { rating } },
    Gym: venue,
    Gym2: venue,
    Instructor: { fields: { rating } },
    Query: {
      fields: {
        activity: recordById("Activity"),
        classReviewsFeed: pagedField("classReviews", ["classId", "timeRange", "userId"]),
        // Whoever has unbooked is gone, whatever page they were on.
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
        // The time and the position make no other list: it stays while it is asked for again.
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
        // Wherever the phone is, it is the same list.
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
