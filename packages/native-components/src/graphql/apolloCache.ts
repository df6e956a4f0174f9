import {
  type Cache,
  type FieldFunctionOptions,
  type FieldPolicy,
  InMemoryCache,
  type Reference,
} from "@apollo/client/cache";
import { addArrays, addCachedFields, mergeFirstPage, type Rows } from "./mergeRows";

type Feed = { readonly [field: string]: unknown } | null;
type PageInput = { first?: number | null; offset?: number | null };

/**
 * Whether the first page already contains the whole list. `first` is the requested page size, and `total` the
 * length of the list.
 */
const isCompleteList = (incoming: Rows, total: unknown, first: PageInput["first"]): boolean =>
  first == null || incoming.length < first || (typeof total === "number" && incoming.length >= total);

/**
 * Creates the function that merges the pages of a list in the cache. `list` is the name of the field that
 * contains the rows. A page that was requested with an `offset` is appended. A refetched first page replaces
 * the rows that it covers. The later pages then stay in the cache, unless `keepsLaterPages` is false.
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

/** The input fields that select a page. They aren't part of the cache key, as all pages belong to one list. */
const PAGE_FIELDS: readonly string[] = ["first", "offset"];

type PagedFieldOptions = {
  /**
   * The input fields that aren't part of the cache key, instead of `PAGE_FIELDS`. Don't ignore `first` if the
   * list has no `offset`. Otherwise, a short list would replace a longer one.
   */
  ignoredFields?: readonly string[];
  keepsLaterPages?: boolean;
};

/**
 * Defines how the cache stores a list that loads page by page. All input fields except `ignoredFields` are
 * part of the cache key: each combination of their values has its own list in the cache.
 */
const createPagedFieldPolicy = (
  list: string,
  { ignoredFields = PAGE_FIELDS, keepsLaterPages }: PagedFieldOptions = {},
): FieldPolicy<Feed> => ({
  // The fields are sorted, because their order is also that of the cache key. Apollo leaves out undefined
  // values.
  keyArgs: (args) => [
    "input",
    Object.keys(args?.input ?? {})
      .filter((field) => !ignoredFields.includes(field))
      .sort(),
  ],
  merge: mergeArray(list, keepsLaterPages),
});

/**
 * Defines how the cache reads a single record by id. If a list has already loaded the record, the query
 * returns it at once. For example, a place appears without a delay after the user has chosen it from a list.
 */
const createRecordPolicy = (__typename: string, idName = "id"): FieldPolicy<Reference | null> => ({
  read: (existing, { args, toReference }) =>
    existing === undefined ? toReference({ __typename, id: args?.input[idName] }) : existing,
});

/**
 * Rounds a number when it is read from the cache. The server returns many decimals, and screens show the
 * number as it is.
 */
const createRoundingPolicy = (digits: number) => ({
  read: (value: number | null | undefined) => value && Number(value.toFixed(digits)),
});

const rating = createRoundingPolicy(1);

const venue = {
  fields: {
    distance: {
      ...createRoundingPolicy(2),
      // Keeps the cached distance if a response has none. The server only returns a distance if the query
      // contains a position.
      merge: (existing: number | null | undefined, incoming: number | null) => incoming ?? existing ?? null,
    },
    rating,
  },
};

/**
 * Apollo's cache keeps optimistic results apart from other ones, and would compute the data of each screen
 * twice. The app never writes optimistic data to the cache. So all reads can share one result.
 */
class SharedResultCache extends InMemoryCache {
  override diff<Data>(options: Cache.DiffOptions<Data>) {
    // Apollo declares two result types for `diff`. This one fits both.
    return super.diff({ ...options, optimistic: false }) as Cache.InternalDiffResultWithDataState<Data>;
  }
}

/** The app's only cache. All API clients share it. */
export const apolloCache = new SharedResultCache({
  typePolicies: {
    // Don't store these records by id. Their id is that of the user, but their other fields are about a
    // single class. The cache would mix up the data of several classes.
    ClassViewer: { keyFields: false },
    Class: { fields: { rating } },
    Gym: venue,
    Gym2: venue,
    Instructor: { fields: { rating } },
    Query: {
      fields: {
        activity: createRecordPolicy("Activity"),
        classReviewsFeed: createPagedFieldPolicy("classReviews"),
        // `false` removes the later pages after a refetch. They may contain members who have cancelled their
        // booking.
        classScheduledAttendeesFeed: createPagedFieldPolicy("scheduledAttendees", { keepsLaterPages: false }),
        classViewersFeed: createPagedFieldPolicy("viewers"),
        classesFeed: createPagedFieldPolicy("classes"),
        directMessageConversationsFeed: createPagedFieldPolicy("conversations"),
        directMessagesFeed: createPagedFieldPolicy("directMessages"),
        // When the position changes, the old feed stays on screen until the new one has loaded.
        feedFeed: createPagedFieldPolicy("feed", { ignoredFields: ["lat", "long"], keepsLaterPages: false }),
        googlePlace: createRecordPolicy("GooglePlace", "googlePlaceId"),
        instructorSubscriptionsFeed: createPagedFieldPolicy("instructorSubscriptions"),
        instructorsFeed: createPagedFieldPolicy("instructors"),
        // The position doesn't change the content of the list.
        notificationsFeed: createPagedFieldPolicy("notifications", {
          ignoredFields: ["lat", "long"],
          keepsLaterPages: false,
        }),
        tipsFeed: createPagedFieldPolicy("tips"),
        usersFeed: createPagedFieldPolicy("users"),
      },
    },
  },
});
