/** For a question on which money, a message or a form depends: the server's own answer, or none, but never the cache's. */
export const networkOnly = { context: { skipCacheFallback: true }, fetchPolicy: "network-only" } as const;
