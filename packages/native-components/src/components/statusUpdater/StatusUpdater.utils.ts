import { WAITING_ROOM_SECONDS } from "../../utilities/times";
import type { StatusUpdaterClass } from "./StatusUpdater.fragments";

const MINUTE = 60;
const MAX_COUNTED_SECONDS = 120 * MINUTE;

/** What the viewer of a class is doing, for the server to count; null while there is nothing to count. */
export const getViewStatus = (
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
    // Some open the page long before the class.
    now < Math.max(mountTime, startTime) + MAX_COUNTED_SECONDS;
  if (!isCounted) return null;
  return hasBegun ? "WATCHING" : "WAITING";
};
