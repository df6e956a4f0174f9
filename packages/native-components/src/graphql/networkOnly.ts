/**
 * Query options for data on which a payment, a message or a form depends. The query returns the server's current data or an
 * error, never cached data.
 */
export const networkOnly = { context: { skipCacheFallback: true }, fetchPolicy: "network-only" } as const;
