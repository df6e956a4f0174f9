import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import type { KeyInfoClass } from "./KeyInfo.fragments";

const MINUTES_OF_WAITING = 15;

/** How many people are at an instructor's stream: before it, during it, or ever since. */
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
    const isNear = startTime != null && (startTime - dayjs().unix()) / 60 <= MINUTES_OF_WAITING;
    return format === "LIVE_STREAM" && isNear ? `${liveStreamWaitersTotal ?? 0} Waiting` : null;
  }
  if (liveStreamEndTime == null) return `${liveStreamCurrentViewersTotal ?? 0} Watching`;
  return liveStreamViewersTotal === 1 ? "1 View" : `${liveStreamViewersTotal ?? 0} Views`;
};

export const getTimeText = (startTime?: number | null): string | null =>
  startTime == null ? null : dayjs.unix(startTime).format("dddd, MMM D @ h:mm A");

/** What a shared link is called. */
export const getShareTitle = ({ gym, instructor2, name }: KeyInfoClass): string =>
  [instructor2?.user && getFullname({ user: instructor2.user }), gym?.name, name].filter(Boolean).join(" - ");
