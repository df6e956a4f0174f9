/** So many seconds before a live stream people begin to gather for it, and its instructor can begin. */
export const WAITING_ROOM_SECONDS = 15 * 60;
