import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { getFingerprint, type SendOnceOptions, type SentRequest, sendOnce } from "./sendOnce";
import { createUnconfirmedRequest } from "./unconfirmedRequest";

type Options<Content, Before, Done, Sent, ExtraArgs extends unknown[]> = Omit<
  SendOnceOptions<Content, Before, Done, Sent>,
  "enteredTime" | "onFound" | "openedTime" | "request" | "send"
> & {
  /**
   * Names what is sent and what it is for, such as `Comment:7`. Under it the app remembers what got lost, also when the screen
   * has closed. Undefined where every press is meant anew.
   */
  key: string | undefined;
  /** What comes after the content isn't remembered: a photo would fill the phone's storage. */
  send: (
    content: Content,
    ...extraArgs: ExtraArgs
  ) => ReturnType<SendOnceOptions<Content, Before, Done, Sent>["send"]>;
};

/** `sendOnce` for a screen: `const save = useSendOnce({ outcomeCheck, key, send })` gives the `send` of a `useEditForm`. */
export const useSendOnce = <Content, Before, Done, Sent = Done, ExtraArgs extends unknown[] = []>({
  key,
  send,
  ...options
}: Options<Content, Before, Done, Sent, ExtraArgs>) => {
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const [openedTime] = useState(Date.now);
  // What worked leaves the fields, and what they hold next is entered anew.
  const lastSuccessTime = useRef(0);
  const onFound = () => void client.refetchQueries({ include: "active" });
  const getRequest = (content: Content) => {
    if (key === undefined) return undefined;
    const userKey = `${userId}:${key}`;
    const requestKey = options.isKeyedByContent ? `${userKey}:${getFingerprint(content)}` : userKey;
    return createUnconfirmedRequest<SentRequest<Content, Before>>(requestKey);
  };
  return async (content: Content, ...extraArgs: ExtraArgs) => {
    const request = getRequest(content);
    const enteredTime = Math.max(openedTime, lastSuccessTime.current);
    const outcome = await sendOnce(content, {
      ...options,
      enteredTime,
      onFound,
      openedTime,
      request,
      send: (sent) => send(sent, ...extraArgs),
    });
    if (!outcome.error) lastSuccessTime.current = Date.now();
    return outcome;
  };
};
