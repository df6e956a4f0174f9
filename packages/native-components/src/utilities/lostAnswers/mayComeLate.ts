/** Two minutes from when the app gives up, in milliseconds. */
const LATEST = 150_000;

/** Whether the server may still do what was sent then and got no answer. */
export const mayComeLate = (sentTime: number): boolean => Date.now() - sentTime < LATEST;
