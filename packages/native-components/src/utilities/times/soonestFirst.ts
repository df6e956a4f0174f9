/** The sort order for queries of upcoming classes. Always pass it. Otherwise, the API returns the classes in any order. */
export const SOONEST_FIRST = { direction: "ASC", field: "startTime" } as const;
