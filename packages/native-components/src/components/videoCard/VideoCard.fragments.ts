import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment VideoCard on Class {
      id
      instructor2 { id user { id firstname lastname photo } }
      isActive
      isCancelled
      liveStreamEndTime
      liveStreamStartTime
      liveStreamViewersTotal
      name
      startTime
      videos { id thumbnailURL }
    }
  `),
};

export type VideoCardClass = ResultOf<typeof fragments.class>;
