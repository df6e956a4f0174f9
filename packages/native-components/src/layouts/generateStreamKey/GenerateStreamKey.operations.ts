import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(`
  query GenerateStreamKey_classQuery($input: ClassInput!) {
    class(input: $input) {
      id
      format
      instructor2 { id }
      isCancelled
      isLiveNow
      liveStreamCurrentViewers { id firstname lastname photo }
      liveStreamEndTime
      liveStreamStartTime
      liveStreamWaiters { id }
      muxLiveStreamStatus
      startTime
      streamKey
    }
  }
`);
export type StreamedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

export const liveStreamStatusUpdatedSubscription = graphql(`
  subscription GenerateStreamKey_liveStreamStatusUpdated($input: LiveStreamStatusUpdatedInput!) {
    liveStreamStatusUpdated(input: $input) {
      id
      isLiveNow
      liveStreamStartTime
      muxLiveStreamStatus
      streamKey
    }
  }
`);

export const createLiveStreamMutation = graphql(`
  mutation GenerateStreamKey_createLiveStream($input: CreateLiveStreamInput!) {
    createLiveStream(input: $input) { id isLiveNow streamKey }
  }
`);

export const endLiveStreamMutation = graphql(`
  mutation GenerateStreamKey_endLiveStream($input: EndLiveStreamInput!) {
    endLiveStream(input: $input) { id isLiveNow liveStreamStartTime liveStreamEndTime }
  }
`);
