import { graphql, type ResultOf } from "@quorvale/native-components/src/graphql";

export const fragments = {
  class: graphql(`
    fragment StreamIngest on Class {
      id
      isLiveNow
      liveStreamEndTime
      muxLiveStreamStatus
      muxLiveStreamStatusLastUpdated
    }
  `),
};

export type StreamIngestClass = ResultOf<typeof fragments.class>;
