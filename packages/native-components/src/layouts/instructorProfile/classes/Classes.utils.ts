import type { RailData } from "../../../components/rail";
import type { VariablesOf } from "../../../graphql";
import type { RouteParams } from "../../../routes";
import { getUpcomingRange, SOONEST_FIRST } from "../../../utilities/times";
import type { videosQuery } from "./Classes.operations";

type FeedInput = VariablesOf<typeof videosQuery>["input"];

export type ClassRailData<Class> = RailData<{ readonly classes: readonly Class[] | null }>;

export const MAX_HAPPENING_SOON = 3;

/** Returns the query input for each row of classes on the profile. `now` is in Unix seconds. */
export const getClassQueryInputs = ({ id, now }: { id: number; now: number }) => {
  const sharedInput: FeedInput = { instructorId: id, type: "CLASS" };
  const videos: FeedInput = {
    ...sharedInput,
    first: 25,
    includeFormats: ["LIVE_STREAM"],
    isOver: true,
    isVideo: true,
    orderBy: { direction: "DESC", field: "startTime" },
  };
  return {
    happeningSoon: {
      ...sharedInput,
      first: MAX_HAPPENING_SOON,
      includeFormats: ["LIVE_STREAM"],
      isOver: false,
      orderBy: SOONEST_FIRST,
      startTimeRange: getUpcomingRange({ days: 7, hoursAgo: 3, now }),
    },
    inPerson: {
      ...sharedInput,
      first: 25,
      includeFormats: ["IN_PERSON"],
      isOver: false,
      orderBy: SOONEST_FIRST,
      startTimeRange: getUpcomingRange({ days: 14, hoursAgo: 3, now }),
    },
    liveStreams: { ...videos, isVideoUploaded: false },
    uploads: { ...videos, isVideoUploaded: true },
  } satisfies Record<string, FeedInput>;
};

/**
 * Returns the route parameters of the page that lists an instructor's videos. These are either uploaded
 * videos or live stream recordings. Filters that make no sense for videos are hidden.
 */
export const getVideoListParams = ({
  id,
  isVideoUploaded,
}: {
  id: number;
  isVideoUploaded: boolean;
}): RouteParams["Events"] => ({
  format: "onDemand",
  instructorId: id,
  isActivityHidden: true,
  isDateHidden: true,
  isDistanceHidden: true,
  isFormatHidden: true,
  isFormatOn: true,
  isOpenGymHidden: true,
  isTimeHidden: true,
  isVideoUploaded,
});
