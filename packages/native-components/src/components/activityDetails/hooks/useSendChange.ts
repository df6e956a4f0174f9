import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { fromServer } from "../../../graphql";
import { sendAndCheck } from "../../../utilities/lostAnswers";
import { type UnpublishedVisits, unpublishedVisits, type Visit } from "../ActivityDetails.operations";

/**
 * Sends a change of the visit with this id. Where the answer was lost, the visit itself tells whether it was made. Once it is
 * published there is none.
 */
export const useSendChange = (id: number) => {
  const client = useApolloClient();
  return (send: () => Promise<{ error?: ErrorLike }>, getIsDone: (visit?: Visit) => boolean) =>
    sendAndCheck({
      getIsDone: ({ checkins }: UnpublishedVisits) =>
        checkins !== null && getIsDone(checkins.find((visit) => visit.id === id)),
      refetch: () => client.query({ ...fromServer, ...unpublishedVisits }),
      send,
    });
};
