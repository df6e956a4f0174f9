import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { networkOnly } from "../../graphql";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { bookingQuery, refetchAttendeesOptions } from "./BookButton.operations";

type Send<Variables> = (variables: Variables) => Promise<{ error?: ErrorLike }>;

/**
 * Returns a wrapper for mutations that book or cancel a class. If a response is lost, the wrapper fetches the
 * class to see whether the member is booked.
 */
export const useBookingVerification = (id: number | null) => {
  const client = useApolloClient();
  return <Variables>(shouldAttend: boolean, send: Send<Variables>): Send<Variables> =>
    (variables) =>
      sendAndVerify({
        isApplied: ({ isAttending }: { isAttending: boolean | null }) => isAttending === shouldAttend,
        refetch: () => {
          void client.refetchQueries({
            include: ["EventProfile_classQuery", ...refetchAttendeesOptions.refetchQueries],
          });
          return client.query({ ...networkOnly, query: bookingQuery, variables: { input: { id: id ?? 0 } } });
        },
        send: () => send(variables),
      });
};
