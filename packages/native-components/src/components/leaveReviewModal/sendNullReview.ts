import type { ApolloClient } from "@apollo/client";
import { networkOnly } from "../../graphql";
import { classQuery, reviewClassMutation } from "./LeaveReviewModal.operations";

/**
 * Sends an empty review, which tells the server that the member was asked for one but left none. Does nothing
 * if there may be a review already. The empty one would replace it.
 */
export const sendNullReview = async ({
  classId,
  client,
}: {
  classId: number;
  client: ApolloClient;
}): Promise<void> => {
  const { data, error } = await client.query({
    ...networkOnly,
    query: classQuery,
    variables: { input: { id: classId } },
  });
  if (error || !data?.class || data.class.review) return;
  await client.mutate({
    mutation: reviewClassMutation,
    variables: { input: { classId, classRating: null, feedback: "", streamQualityRating: null } },
  });
};
