/** For a question that money, a message or a form hangs on: the server's own answer, or none, but never the cache's. */
export const fromServer = { context: { needsServer: true }, fetchPolicy: "network-only" } as const;
