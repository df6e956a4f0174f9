/** How long before its planned start a live stream opens: viewers can then wait for it, and the instructor can start it. */
export const WAITING_ROOM_SECONDS = 15 * 60;
