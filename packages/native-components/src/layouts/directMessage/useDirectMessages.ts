import { useQuery, useSubscription } from "@apollo/client/react";
import { useIsAppActive } from "@quorvale/hooks";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { generateFetchMore, useSendMutation } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import {
  directMessageSentSubscription,
  directMessagesFeedQuery,
  markDirectMessagesAsSeenMutation,
} from "./DirectMessage.operations";
import { getUnseenMessageIds, isOldestReceivedMessageUnseen, sortMessages } from "./DirectMessage.utils";

export const PAGE_SIZE = 25;

const RETRY_INTERVAL_MS = 5000;

/** Marks messages as seen while the thread is on screen. */
const useMarkMessagesAsSeen = (ids: number[], isLoading: boolean): void => {
  const isFocused = useIsFocused();
  const [isAppActive] = useIsAppActive();
  const [markAsSeen] = useSendMutation(markDirectMessagesAsSeenMutation, {
    refetchQueries: [
      "DirectMessages_directMessageConversationsFeed",
      "InstructorProfileActionBar_directMessagesFeed",
      "TabBar_directMessagesFeed",
    ],
  });
  const canMarkAsSeen = isFocused && isAppActive && !isLoading;
  const markLoadedAsSeen = useEffectEvent(() => {
    if (canMarkAsSeen && ids.length) void markAsSeen({ input: { ids } });
  });
  // The effect runs again after each refetch, because `canMarkAsSeen` is false while messages load. A failed
  // request is then repeated.
  useEffect(() => markLoadedAsSeen(), [ids.join(), canMarkAsSeen]);
};

/**
 * Loads older messages, page by page, while some of them may be unread. Returns true until all unread
 * messages are loaded. Don't mark messages as seen before that. Loading stops at a seen message, so older
 * unread ones would be missed.
 */
const useLoadOlderUnseenMessages = (
  mayHaveOlderUnseen: boolean,
  loadedCount: number,
  loadOlder: (offset: number) => Promise<unknown>,
): boolean => {
  // The number of messages before the last page was loaded. If it is still the same, that page was empty, and
  // loading stops.
  const [countBeforeLastPage, setCountBeforeLastPage] = useState<number | null>(null);
  const isLoadingOlder = mayHaveOlderUnseen && countBeforeLastPage !== loadedCount;
  const loadPage = useEffectEvent(() => {
    loadOlder(loadedCount).then(
      () => setCountBeforeLastPage(loadedCount),
      () => {
        // Ignore the error, because the interval below loads the page again.
      },
    );
  });
  useEffect(() => {
    if (!isLoadingOlder) return;
    loadPage();
    const timer = setInterval(loadPage, RETRY_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [loadedCount, isLoadingOlder]);
  return isLoadingOlder;
};

/** Loads the messages between the member and another user, and adds new ones as they arrive. */
export const useDirectMessages = (authorizedUserId: number | null, userId: number) => {
  const input = { first: PAGE_SIZE, userId };
  const { data, error, fetchMore, loading, refetch } = useQuery(directMessagesFeedQuery, {
    variables: { input },
  });
  useSubscription(directMessageSentSubscription, {
    context: { catchUp: refetch },
    onData: () => refetch(),
    variables: { input: { userId } },
  });
  const { retained, hasFailed, isLoading } = useRetainedData(data?.directMessagesFeed, {
    filters: String(userId),
    loading,
  });
  const directMessages = sortMessages(retained);
  const hasMore = directMessages.length < (retained?.total ?? 0);
  const isLoadingOlderUnseen = useLoadOlderUnseenMessages(
    hasMore && isOldestReceivedMessageUnseen(directMessages, authorizedUserId),
    directMessages.length,
    (offset) => fetchMore({ variables: { input: { ...input, offset } } }),
  );
  useMarkMessagesAsSeen(
    getUnseenMessageIds(directMessages, authorizedUserId),
    loading || isLoadingOlderUnseen,
  );
  return {
    directMessages,
    hasFailed,
    hasMore,
    /** Whether `directMessages` are up to date, because the latest fetch has succeeded. */
    isCurrent: !loading && !error,
    isLoading,
    onFetchMore: generateFetchMore({
      array: directMessages,
      fetchMore,
      hasMore,
      isLoading: loading,
      variables: input,
    }),
  };
};
