import type { ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { fromServer } from "../../graphql";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { bookingQuery, refetchAttendees } from "./BookButton.operations";

type Send<Variables> = (variables: Variables) => Promise<{ error?: ErrorLike }>;

/** Sends what books a class or gives it up. Where the answer was lost, the class itself tells which way it went. */
export const useSendBooking = (id: number | null) => {
  const client = useApolloClient();
  return <Variables>(shouldAttend: boolean, send: Send<Variables>): Send<Variables> =>
    (variables) =>
      sendAndCheck({
        getIsDone: ({ isAttending }: { isAttending: boolean | null }) => isAttending === shouldAttend,
        refetch: () => {
          void client.refetchQueries({
            include: ["EventProfile_classQuery", ...refetchAttendees.refetchQueries],
          });
          return client.query({ ...fromServer, query: bookingQuery, variables: { input: { id: id ?? 0 } } });
        },
        send: () => send(variables),
      });
};
