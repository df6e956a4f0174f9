/** Asked for by each list of coming classes: the API promises no order by itself. */
export const SOONEST_FIRST = { direction: "ASC", field: "startTime" } as const;
