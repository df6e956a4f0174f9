/** The sort order for lists of upcoming classes. Every query has to ask for it, because the API doesn't guarantee any order. */
export const SOONEST_FIRST = { direction: "ASC", field: "startTime" } as const;
