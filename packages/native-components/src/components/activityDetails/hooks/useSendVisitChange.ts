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
 * Sends a change of the visit with this id. Where the answer was lost, the visit itself tells whether it was made. Once it is
 * published there is none.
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
