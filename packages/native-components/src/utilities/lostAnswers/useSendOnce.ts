import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { createShortStorage } from "./lostRequest";
import { type SendOnceOptions, sendOnce } from "./sendOnce";

/**
 * `sendOnce` for a screen, which remembers a lost request as long as it is open:
 * `const save = useSendOnce({ evidence, send })` gives the `send` of a `useEditor`.
 */
export const useSendOnce = <Content, Before, Done, Sent = Done>(
  options: Omit<SendOnceOptions<Content, Before, Done, Sent>, "key" | "onFound" | "storage">,
) => {
  const client = useApolloClient();
  const [storage] = useState(createShortStorage);
  const onFound = () => void client.refetchQueries({ include: "active" });
  return (content: Content) => sendOnce(content, { ...options, key: "lost", onFound, storage });
};
