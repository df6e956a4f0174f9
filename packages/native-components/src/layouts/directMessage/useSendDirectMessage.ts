import { useSendMutation, useServerQuery } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { directMessageMutation, directMessagesFeedQuery } from "./DirectMessage.operations";
import { PAGE_SIZE, type useDirectMessages } from "./useDirectMessages";

type Thread = Pick<ReturnType<typeof useDirectMessages>, "directMessages" | "isCurrent">;

/** Returns a function that sends a message to the other user of a thread. */
export const useSendDirectMessage = (userId: number, { directMessages, isCurrent }: Thread) => {
  const authorizedUserId = useAuthorizedUserId();
  const queryServer = useServerQuery();
  const [send] = useSendMutation(directMessageMutation, {
    refetchQueries: ["DirectMessage_directMessagesFeed"],
  });
  return useSendOnce({
    outcomeCheck: createNewIdCheck(
      async (text: string) => {
        const response = await queryServer(directMessagesFeedQuery, { input: { first: PAGE_SIZE, userId } });
        return response?.directMessagesFeed?.directMessages?.filter(
          ({ message, sender }) => sender?.id === authorizedUserId && isSameText(message, text),
        );
      },
      // The messages from before this one was sent. If the response is lost, an earlier message with the same
      // text must not be taken for the new one. An outdated list may lack that earlier message, so it isn't
      // used.
      () => (isCurrent ? directMessages : undefined),
    ),
    isKeyedByContent: true,
    key: `DirectMessage:${userId}`,
    send: (message) => send({ input: { message, userId } }),
  });
};
