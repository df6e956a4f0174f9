/**
 * Query options for current data from the server. If the query fails, it returns an error instead of cached
 * data. Use them if a payment, a message or a form depends on the data.
 */
export const networkOnly = { context: { skipCacheFallback: true }, fetchPolicy: "network-only" } as const;
