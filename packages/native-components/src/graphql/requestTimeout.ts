type Input = { image?: unknown; photo?: unknown } | null;

/**
 * Returns how long to wait for a response, in milliseconds. Requests with a photo get more time, because the
 * upload takes minutes on a slow connection.
 */
export const getRequestTimeout = (input?: Input): number => (input?.image || input?.photo ? 300_000 : 30_000);
