/*
 * Builds the time-dependent texts of the key information from Unix times in seconds. The stream's
 * start and end times, not its scheduled time, decide which audience count is shown.
 */
import { formatCount } from "@quorvale/core";
import dayjs from "dayjs";
import { WAITING_ROOM_SECONDS } from "../../../utilities/times";
import type { KeyInfoClass } from "./KeyInfo.fragments";

/**
 * Returns the size of a live stream's audience: "10 Waiting" before the stream, "10 Watching" during it, and
 * "10 Views" after it.
 */
export const getAudienceText = ({
  format,
  gym,
  liveStreamCurrentViewersTotal,
  liveStreamEndTime,
  liveStreamStartTime,
  liveStreamViewersTotal,
  liveStreamWaitersTotal,
  startTime,
}: KeyInfoClass): string | null => {
  // Classes at a gym show no audience, whatever their format.
  if (gym) return null;
  if (liveStreamStartTime == null) {
    // A scheduled time that has passed gives a negative difference, so a late stream still counts
    // as starting soon.
    const isStartingSoon = startTime != null && startTime - dayjs().unix() <= WAITING_ROOM_SECONDS;
    return format === "LIVE_STREAM" && isStartingSoon ? `${liveStreamWaitersTotal ?? 0} Waiting` : null;
  }
  if (liveStreamEndTime == null) return `${liveStreamCurrentViewersTotal ?? 0} Watching`;
  return formatCount(liveStreamViewersTotal, "View");
};

/**
 * Gives the device's local time, such as "Monday, Jan 5 @ 6:30 PM".
 */
export const formatStartDateTime = (startTime?: number | null): string | null =>
  startTime == null ? null : dayjs.unix(startTime).format("dddd, MMM D @ h:mm A");
