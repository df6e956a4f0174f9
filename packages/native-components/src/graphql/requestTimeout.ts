type Input = { image?: unknown; photo?: unknown } | null;

/**
 * Returns how long to wait for a response, in milliseconds. On a slow connection, uploading a photo takes
 * minutes.
 */
export const getRequestTimeout = (input?: Input): number => (input?.image || input?.photo ? 300_000 : 30_000);
