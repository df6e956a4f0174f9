/** How long before a live stream viewers can wait for it, and its instructor can start it. */
export const WAITING_ROOM_SECONDS = 15 * 60;
