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
 * Returns a function that sends a change of the visit. If the response is lost, `isApplied` gets the latest
 * version of the visit and checks whether the change was saved. It gets undefined if the visit has been
 * published.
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
