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
 * Returns a function that sends a change of the visit. If the response is lost, the function fetches the visit to find out
 * whether the change was applied. A visit that has been published isn't found, so `isApplied` gets undefined.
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
