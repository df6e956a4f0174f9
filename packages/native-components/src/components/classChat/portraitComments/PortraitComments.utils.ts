import type { ResultOf } from "../../../graphql";
import type { classQuery } from "./PortraitComments.operations";

export type PortraitCommentsClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

type Audience = Pick<
  PortraitCommentsClass,
  | "liveStreamCurrentViewersTotal"
  | "liveStreamEndTime"
  | "liveStreamStartTime"
  | "liveStreamViewersTotal"
  | "startTime"
>;

/** People gather for a live stream from so many minutes before it on. */
const WAITING_MINUTES = 15;

export const getViewsText = (
  {
    liveStreamCurrentViewersTotal,
    liveStreamEndTime,
    liveStreamStartTime,
    liveStreamViewersTotal,
    startTime,
  }: Audience,
  isPlayingVODStream: boolean,
): string => {
  if (isPlayingVODStream) return `${liveStreamViewersTotal ?? 0} views`;
  const viewers = liveStreamCurrentViewersTotal ?? 0;
  const minutesLeft = ((startTime ?? Infinity) - Date.now() / 1000) / 60;
  if (liveStreamStartTime == null && minutesLeft <= WAITING_MINUTES) return `${viewers} waiting`;
  return liveStreamEndTime == null ? `Live chat • ${viewers} watching now` : `${viewers} views`;
};
