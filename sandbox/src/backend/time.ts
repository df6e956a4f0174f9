/** Durations in seconds, like all times in the sandbox. */
export const minute = 60;
export const hour = 60 * minute;
export const day = 24 * hour;
