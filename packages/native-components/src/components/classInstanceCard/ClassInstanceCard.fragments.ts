import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment ClassInstanceCard on Class {
      id
      activity { id name }
      description
      endTime
      format
      instructor2 { id user { id firstname lastname photo } }
      isActive
      isCancelled
      isLiveStream
      liveStreamEndTime
      liveStreamStartTime
      liveStreamViewersTotal
      name
      photo
      repeatRule { id }
      scheduledAttendees { id }
      startTime
      status
      videos { id thumbnailURL(type: JPG) }
    }
  `),
};

export type ClassInstanceCardClass = ResultOf<typeof fragments.class>;
