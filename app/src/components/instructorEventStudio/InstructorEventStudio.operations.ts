import { graphql, type ResultOf } from "@quorvale/native-components/src/graphql";
import { StreamIngest } from "./streamIngest";

export const classQuery = graphql(
  `
    query InstructorEventStudio_class($input: ClassInput!) {
      class(input: $input) {
        id
        isLiveNow
        liveStreamCurrentViewers { id firstname lastname photo }
        liveStreamEndTime
        liveStreamStartTime
        liveStreamWaiters { id }
        streamKey
        ...StreamIngest
      }
    }
  `,
  [StreamIngest.fragments.class],
);

export type StudioClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

// The responses to these mutations update the class in the cache, so `classQuery` returns the new values.
export const createLiveStreamMutation = graphql(`
  mutation InstructorEventStudio_createLiveStream($input: CreateLiveStreamInput!) {
    createLiveStream(input: $input) { id isLiveNow liveStreamStartTime streamKey }
  }
`);

export const endLiveStreamMutation = graphql(`
  mutation InstructorEventStudio_endLiveStream($input: EndLiveStreamInput!) {
    endLiveStream(input: $input) { id isLiveNow liveStreamEndTime liveStreamStartTime }
  }
`);
