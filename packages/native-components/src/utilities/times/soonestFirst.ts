/** The sort order for queries of upcoming classes. Without it, the API returns the classes in any order. */
export const SOONEST_FIRST = { direction: "ASC", field: "startTime" } as const;
