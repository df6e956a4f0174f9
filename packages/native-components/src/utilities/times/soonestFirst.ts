/** The sort order for queries of upcoming classes. Always pass it, because the API returns them in any order otherwise. */
export const SOONEST_FIRST = { direction: "ASC", field: "startTime" } as const;
