import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { isRefused } from "../../graphql";
import type { LostRequest } from "./lostRequest";
import { type Lost, type SendOnceOptions, sendOnce } from "./sendOnce";

/** Remembers what got no answer. What is still under way isn't lost: pressed again, a mood is meant twice. */
const createMemory = <Request extends object>(): LostRequest<Request> => {
  let lost: Request | undefined;
  const forget = async () => {
    lost = undefined;
  };
  return {
    forget,
    read: async () => lost,
    send: async (request, send) => {
      await forget();
      const outcome = await send();
      if (outcome.error && !isRefused(outcome.error)) lost = request;
      return outcome;
    },
  };
};

type Options<Content, Before, Done, Sent> = SendOnceOptions<Content, Before, Done, Sent> & {
  /** The names of the queries to ask again when something was done whose answer got lost. */
  refetchQueries?: string[];
};

/**
 * `sendOnce` for a screen, which remembers a lost request as long as it is open:
 * `const save = useSendOnce({ evidence, send })` gives the `send` of a `useEditor`.
 */
export const useSendOnce = <Content, Before, Done, Sent = Done>({
  evidence,
  refetchQueries,
  ...options
}: Options<Content, Before, Done, Sent>) => {
  const client = useApolloClient();
  const [request] = useState(createMemory<Lost<Content, Before>>);
  const findDone = async (content: Content, before: Before) => {
    const done = await evidence.findDone(content, before);
    if (done && refetchQueries) void client.refetchQueries({ include: refetchQueries });
    return done;
  };
  return (content: Content) =>
    sendOnce(content, request, { ...options, evidence: { ...evidence, findDone } });
};
