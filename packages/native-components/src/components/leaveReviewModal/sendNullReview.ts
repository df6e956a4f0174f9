import type { ApolloClient } from "@apollo/client";
import { networkOnly } from "../../graphql";
import { classQuery, reviewClassMutation } from "./LeaveReviewModal.operations";

/** Tells the server that the member was asked and said nothing. It would replace a review that there is already. */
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
