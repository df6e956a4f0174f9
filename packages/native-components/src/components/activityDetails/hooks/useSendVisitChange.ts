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
 * visits and lets `isApplied` check whether the change was applied. `isApplied` gets undefined if the visit isn't among them,
 * because it has been published.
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
