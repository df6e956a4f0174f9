import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { networkOnly } from "../../../graphql";
import { sendAndVerify } from "../../../utilities/unconfirmedRequests";
import {
  type UnpublishedVisits,
  unpublishedVisitsQueryOptions,
  type Visit,
} from "../ActivityDetails.operations";

/**
 * Returns a function that sends a change of the visit. If the response is lost, the function fetches the member's unpublished
 * visits and passes this visit to `isApplied`, which checks whether the change was applied. If the visit isn't among them, it has
 * been published, and `isApplied` gets undefined.
 */
export const useSendVisitChange = (id: number) => {
  const client = useApolloClient();
  return (send: () => Promise<{ error?: ErrorLike }>, isApplied: (visit?: Visit) => boolean) =>
    sendAndVerify({
      isApplied: ({ checkins }: UnpublishedVisits) =>
        checkins !== null && isApplied(checkins.find((visit) => visit.id === id)),
      refetch: () => client.query({ ...networkOnly, ...unpublishedVisitsQueryOptions }),
      send,
    });
};
