/**
 * How long before its planned start a live stream opens. From then on, viewers can wait for it, and the
 * instructor can start it.
 */
export const WAITING_ROOM_SECONDS = 15 * 60;
