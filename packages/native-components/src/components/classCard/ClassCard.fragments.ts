import { graphql, type ResultOf } from "../../graphql";

const classWithoutGym = graphql(`
  fragment ClassCardWithoutGym on Class {
    id
    activity { id iconName name }
    calendarEventId
    format
    googlePlace { id city state }
    instructor2 { id user { id firstname lastname photo } }
    isActive
    isCancelled
    isLiveNow
    liveStreamEndTime
    liveStreamStartTime
    name
    photo
    startTime
    status
    videos { id }
  }
`);

export const fragments = {
  class: graphql(
    `
      fragment ClassCard on Class {
        ...ClassCardWithoutGym
        gym { id address backgroundImage city isFree name scheduleURL state zip }
      }
    `,
    [classWithoutGym],
  ),
  /** For lists of an instructor's own classes, which don't take place at a venue. */
  classWithoutGym,
};

export type ClassCardClass = ResultOf<typeof classWithoutGym> &
  Partial<Pick<ResultOf<typeof fragments.class>, "gym">>;
