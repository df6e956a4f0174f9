const HALF_AN_HOUR = 30 * 60;

/** A member may come to a class that begins soon, or has just begun. */
export const getClassWindow = (time: number) => ({ end: time + HALF_AN_HOUR, start: time - HALF_AN_HOUR });
