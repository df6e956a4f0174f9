/** The app's requests time out after 30 seconds, but the server may keep working for another two minutes. */
const MAX_PROCESSING_MS = 150_000;

/** Whether the server may still be working on a request that was sent at `sentTime` and got no response. */
export const canStillComplete = (sentTime: number): boolean => Date.now() - sentTime < MAX_PROCESSING_MS;
