/**
 * How long the server may work on a request. The app only waits 30 seconds for the response, but the server
 * may need another two minutes.
 */
const MAX_PROCESSING_MS = 150_000;

/**
 * Whether the server may still be working on a request that got no response. `sentTime` is when the request
 * was sent.
 */
export const canStillComplete = (sentTime: number): boolean => Date.now() - sentTime < MAX_PROCESSING_MS;
