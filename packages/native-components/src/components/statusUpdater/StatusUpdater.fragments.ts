import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment StatusUpdater on Class {
      id
      endTime
      isLiveStream
      isVideoPublic
      liveStreamEndTime
      liveStreamStartTime
      startTime
      videos { id }
    }
  `),
};

export type StatusUpdaterClass = ResultOf<typeof fragments.class>;
