import { formatCount } from "@quorvale/core";
import dayjs from "dayjs";
import { WAITING_ROOM_SECONDS } from "../../../utilities/times";
import type { KeyInfoClass } from "./KeyInfo.fragments";

/** Returns how many people wait for, watch or have watched an instructor's live stream, for example "10 Watching". */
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
  if (gym) return null;
  if (liveStreamStartTime == null) {
    const isStartingSoon = startTime != null && startTime - dayjs().unix() <= WAITING_ROOM_SECONDS;
    return format === "LIVE_STREAM" && isStartingSoon ? `${liveStreamWaitersTotal ?? 0} Waiting` : null;
  }
  if (liveStreamEndTime == null) return `${liveStreamCurrentViewersTotal ?? 0} Watching`;
  return formatCount(liveStreamViewersTotal, "View");
};

export const formatStartDateTime = (startTime?: number | null): string | null =>
  startTime == null ? null : dayjs.unix(startTime).format("dddd, MMM D @ h:mm A");
