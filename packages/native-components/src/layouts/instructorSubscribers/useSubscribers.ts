import { skipToken, useQuery } from "@apollo/client/react";
import { isConfirmedMissing } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { instructorQuery, subscriptionsQuery } from "./InstructorSubscribers.operations";

type Options = {
  first: number;
  queries: { instructorQuery: typeof instructorQuery; subscriptionsQuery: typeof subscriptionsQuery };
};

/**
 * Returns the members who pay for the signed-in instructor's subscription. The list is empty if the
 * instructor doesn't sell one, or if the signed-in member isn't an instructor.
 */
export const useSubscribers = ({ first, queries }: Options) => {
  const {
    data: instructorData,
    error,
    loading: isInstructorLoading,
  } = useMemberQuery(queries.instructorQuery);
  const instructor = useRetainedData(instructorData?.instructor, { loading: isInstructorLoading });
  const isInstructorMissing = instructor.hasFailed && isConfirmedMissing(error);
  const productId = instructor.retained?.instructorProducts?.[0]?.id;
  const { data, fetchMore, loading } = useQuery(
    queries.subscriptionsQuery,
    productId == null ? skipToken : { variables: { input: { first, productId } } },
  );
  const feed = useRetainedData(data?.instructorSubscriptionsFeed, { filters: String(productId), loading });
  const { hasFailed, isLoading } = productId == null ? instructor : feed;
  return {
    fetchMore,
    hasFailed: hasFailed && !isInstructorMissing,
    isFetching: loading,
    isLoading,
    productId,
    subscribers: feed.retained?.instructorSubscriptions ?? [],
    total: feed.retained?.total ?? 0,
  };
};
