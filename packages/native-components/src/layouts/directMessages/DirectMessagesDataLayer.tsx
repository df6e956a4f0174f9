/*
 * Loads the first page of direct message conversations and passes them, sorted, to the
 * DirectMessages view together with a paging callback. The query result goes through
 * useRetainedData, and both the list and the check for more pages read that retained value. A
 * subscription for the signed-in member runs alongside: its events put nothing into the list
 * themselves but make the query refetch.
 */
import { useQuery, useSubscription } from "@apollo/client/react";
import { generateFetchMore } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { DirectMessages } from "./DirectMessages";
import { directMessageSentSubscription, directMessagesFeedQuery } from "./DirectMessages.operations";
import { sortConversations } from "./DirectMessages.utils";

const INPUT = { first: 25 };

export const DirectMessagesDataLayer = ({ navigation }: ScreenProps<"DirectMessages">) => {
  const authorizedUserId = useAuthorizedUserId();
  const { data, fetchMore, loading, refetch } = useQuery(directMessagesFeedQuery, {
    variables: { input: INPUT },
  });
  // The refetch is also handed over as catchUp in the context, so the same reload serves both
  // paths.
  useSubscription(directMessageSentSubscription, {
    context: { catchUp: refetch },
    onData: () => refetch(),
    variables: { input: { userId: authorizedUserId } },
  });
  const { retained, hasFailed, isLoading } = useRetainedData(data?.directMessageConversationsFeed, {
    loading,
  });
  const conversations = sortConversations(retained);
  // Without retained data the total counts as 0, so no further page is offered. With 25
  // conversations loaded and a total of 40 this is true.
  const hasMore = conversations.length < (retained?.total ?? 0);
  return (
    <DirectMessages
      authorizedUserId={authorizedUserId}
      conversations={conversations}
      hasFailed={hasFailed}
      hasMore={hasMore}
      isLoading={isLoading}
      navigation={navigation}
      onFetchMore={generateFetchMore({
        array: conversations,
        fetchMore,
        hasMore,
        isLoading: loading,
        variables: INPUT,
      })}
    />
  );
};
