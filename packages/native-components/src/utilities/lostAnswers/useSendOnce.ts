import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { createLostRequest } from "./lostRequest";
import { type Lost, type SendOnceOptions, sendOnce } from "./sendOnce";

type Options<Content, Before, Done, Sent> = Omit<
  SendOnceOptions<Content, Before, Done, Sent>,
  "onFound" | "openedTime" | "request"
> & {
  /**
   * Names what is sent and what it is for, such as `Comment:7`. Under it the app remembers what got lost, also when the screen
   * has closed. Without it every press is meant anew.
   */
  key?: string;
};

/** `sendOnce` for a screen: `const save = useSendOnce({ evidence, key, send })` gives the `send` of a `useEditor`. */
export const useSendOnce = <Content, Before, Done, Sent = Done>({
  key,
  ...options
}: Options<Content, Before, Done, Sent>) => {
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const [openedTime] = useState(Date.now);
  const onFound = () => void client.refetchQueries({ include: "active" });
  return (content: Content) => {
    const what = options.isEachForItself ? `${key}:${JSON.stringify(content)}` : key;
    const request =
      key === undefined ? undefined : createLostRequest<Lost<Content, Before>>(`${userId}:${what}`);
    return sendOnce(content, { ...options, onFound, openedTime, request });
  };
};
