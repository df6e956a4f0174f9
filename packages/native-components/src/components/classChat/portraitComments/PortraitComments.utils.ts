import type { ResultOf } from "../../../graphql";
import { WAITING_ROOM_SECONDS } from "../../../utilities/times";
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
  const timeLeft = (startTime ?? Infinity) - Date.now() / 1000;
  if (liveStreamStartTime == null && timeLeft <= WAITING_ROOM_SECONDS) return `${viewers} waiting`;
  return liveStreamEndTime == null ? `Live chat • ${viewers} watching now` : `${viewers} views`;
};
