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

/**
 * `sendOnce` for a screen, which remembers a lost request as long as it is open:
 * `const save = useSendOnce({ evidence, send })` gives the `send` of a `useEditor`.
 */
export const useSendOnce = <Content, Before, Done, Sent = Done>(
  options: Omit<SendOnceOptions<Content, Before, Done, Sent>, "onFound" | "request">,
) => {
  const client = useApolloClient();
  const [request] = useState(createMemory<Lost<Content, Before>>);
  const onFound = () => void client.refetchQueries({ include: "active" });
  return (content: Content) => sendOnce(content, { ...options, onFound, request });
};
