import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment LiveStream on Class {
      id
      activity { id name }
      googlePlace { id city state }
      instructor2 { id user { id firstname lastname photo } }
      isLiveNow
      name
      photo
      startTime
    }
  `),
};

export type LiveStreamClass = ResultOf<typeof fragments.class>;
