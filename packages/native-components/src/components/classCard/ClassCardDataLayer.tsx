import { skipToken, useApolloClient, useSubscription } from "@apollo/client/react";
import { graphql } from "../../graphql";
import { ClassCard, type ClassCardProps } from "./ClassCard";
import { canStreamStatusChange } from "./ClassCard.utils";
import { getRefetchClassLists } from "./getRefetchClassLists";

/** Each event updates the class in the cache, and so every list that shows this class. */
const liveStreamStatusSubscription = graphql(`
  subscription ClassCard_liveStreamStatusUpdated($input: LiveStreamStatusUpdatedInput!) {
    liveStreamStatusUpdated(input: $input) {
      id
      isLiveNow
      liveStreamEndTime
      liveStreamStartTime
      muxLiveStreamStatus
    }
  }
`);

export const ClassCardDataLayer = (props: ClassCardProps) => {
  const context = { catchUp: getRefetchClassLists(useApolloClient()) };
  useSubscription(
    liveStreamStatusSubscription,
    canStreamStatusChange(props)
      ? { context, ignoreResults: true, variables: { input: { classId: props.id } } }
      : skipToken,
  );
  return <ClassCard {...props} />;
};
