import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment MyVideoCard on Class {
      id
      image { id url }
      endTime
      format
      isVideoPublic
      isVideoUploaded
      liveStreamEndTime
      liveStreamStartTime
      liveStreamViewersTotal
      name
      startTime
      videos { id thumbnailURL(type: JPG) }
    }
  `),
};

export type MyVideoCardClass = ResultOf<typeof fragments.class>;
