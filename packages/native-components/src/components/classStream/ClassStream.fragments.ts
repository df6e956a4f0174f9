/*
 * Declares the stream, status and recording fields that the player works with, and derives the
 * class's type from the same fragment.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment ClassStream on Class {
      id
      format
      instructor2 { id }
      isLiveNow
      liveStreamEndTime
      liveStreamStartTime
      liveStreamURL
      muxLiveStreamStatus
      name
      videos { id duration url }
    }
  `),
};

export type ClassStreamClass = ResultOf<typeof fragments.class>;
