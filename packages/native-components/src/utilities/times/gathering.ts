/** So many seconds before a live stream people begin to gather for it, and its instructor can begin. */
export const GATHERING_TIME = 15 * 60;
