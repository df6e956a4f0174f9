/** So many seconds before a live stream people begin to gather for it. */
export const GATHERING_TIME = 15 * 60;
