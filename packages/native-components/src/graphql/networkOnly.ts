/**
 * Query options that make a query return the server's current data or an error, never cached data. Use them if a payment, a
 * message or a form depends on the data.
 */
export const networkOnly = { context: { skipCacheFallback: true }, fetchPolicy: "network-only" } as const;
