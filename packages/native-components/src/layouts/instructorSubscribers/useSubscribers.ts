import { skipToken, useQuery } from "@apollo/client/react";
import { useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { instructorQuery, subscriptionsQuery } from "./InstructorSubscribers.operations";

type Options = {
  first: number;
  queries: { instructorQuery: typeof instructorQuery; subscriptionsQuery: typeof subscriptionsQuery };
};

/** Who pays for the subscription that the signed-in instructor sells. Whoever sells none has nobody. */
export const useSubscribers = ({ first, queries }: Options) => {
  const { data: instructorData, loading: isInstructorLoading } = useMemberQuery(queries.instructorQuery);
  const instructor = useLastAnswer(instructorData?.instructor, { loading: isInstructorLoading });
  const productId = instructor.answer?.instructorProducts?.[0]?.id;
  const { data, fetchMore, loading } = useQuery(
    queries.subscriptionsQuery,
    productId == null ? skipToken : { variables: { input: { first, productId } } },
  );
  const feed = useLastAnswer(data?.instructorSubscriptionsFeed, { filters: String(productId), loading });
  const { hasFailed, isLoading } = productId == null ? instructor : feed;
  return {
    fetchMore,
    hasFailed,
    isFetching: loading,
    isLoading,
    productId,
    subscribers: feed.answer?.instructorSubscriptions ?? [],
    total: feed.answer?.total ?? 0,
  };
};
