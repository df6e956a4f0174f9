/** The app gives up after 30 seconds, and the server may go on for two minutes more. In milliseconds. */
const MAX_PROCESSING_MS = 150_000;

/** Whether the server may still do what was sent then and got no answer. */
export const canStillComplete = (sentTime: number): boolean => Date.now() - sentTime < MAX_PROCESSING_MS;
