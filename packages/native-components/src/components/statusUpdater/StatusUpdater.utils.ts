import { WAITING_ROOM_SECONDS } from "../../utilities/times";
import type { StatusUpdaterClass } from "./StatusUpdater.fragments";

const SECONDS_PER_MINUTE = 60;
const MAX_COUNTED_SECONDS = 120 * SECONDS_PER_MINUTE;

/** Returns what the viewer of a class is doing, or null if the server shouldn't count them. */
export const getViewerStatus = (
  {
    endTime,
    isLiveStream,
    isVideoPublic,
    liveStreamEndTime,
    liveStreamStartTime,
    startTime,
  }: StatusUpdaterClass,
  { mountTime, now }: { mountTime: number; now: number },
): "WAITING" | "WATCHING" | null => {
  const hasBegun = liveStreamStartTime != null;
  const isCounted =
    isLiveStream &&
    startTime != null &&
    now > startTime - WAITING_ROOM_SECONDS &&
    (hasBegun || (endTime ?? 0) > now) &&
    ((isVideoPublic ?? true) || liveStreamEndTime == null) &&
    // Viewers are only counted for a limited time. It begins when the page is open and the class has started.
    now < Math.max(mountTime, startTime) + MAX_COUNTED_SECONDS;
  if (!isCounted) return null;
  return hasBegun ? "WATCHING" : "WAITING";
};
