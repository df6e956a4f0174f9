import { useApolloClient } from "@apollo/client/react";
import { useRef, useState } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { getFingerprint, type SendOnceOptions, type SentRequest, sendOnce } from "./sendOnce";
import { createUnconfirmedRequestStore } from "./unconfirmedRequestStore";

type Options<Content, Before, Done, Sent, ExtraArgs extends unknown[]> = Omit<
  SendOnceOptions<Content, Before, Done, Sent>,
  "enteredTime" | "onFound" | "openedTime" | "request" | "send"
> & {
  /**
   * Names the action and its target, as in `Comment:7`. Unconfirmed requests are stored under this key, even
   * after the screen has closed. Pass undefined if every press of the button is a new request.
   */
  key: string | undefined;
  /**
   * Sends the request. `content` is stored until the response arrives. Pass photos and other large data as
   * `extraArgs`, because they would fill the phone's storage.
   */
  send: (
    content: Content,
    ...extraArgs: ExtraArgs
  ) => ReturnType<SendOnceOptions<Content, Before, Done, Sent>["send"]>;
};

/**
 * Returns a function that calls `sendOnce` with the given options. You can pass it to `useEditForm` as
 * `send`.
 */
export const useSendOnce = <Content, Before, Done, Sent = Done, ExtraArgs extends unknown[] = []>({
  key,
  send,
  ...options
}: Options<Content, Before, Done, Sent, ExtraArgs>) => {
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const [openedTime] = useState(Date.now);
  // The form is emptied after each success. So the user has entered its current content after that time.
  const lastSuccessTime = useRef(0);
  const onFound = () => void client.refetchQueries({ include: "active" });
  const getRequest = (content: Content) => {
    if (key === undefined) return undefined;
    const userKey = `${userId}:${key}`;
    const requestKey = options.isKeyedByContent ? `${userKey}:${getFingerprint(content)}` : userKey;
    return createUnconfirmedRequestStore<SentRequest<Content, Before>>(requestKey);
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
