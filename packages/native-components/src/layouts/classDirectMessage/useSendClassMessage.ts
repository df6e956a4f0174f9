import { useApolloClient } from "@apollo/client/react";
import { REJECTED_WITHOUT_REASON, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { directMessageMutation, latestMessagesQuery } from "./ClassDirectMessage.operations";

type ClassMessage = Omit<VariablesOf<typeof directMessageMutation>["input"], "classId">;

/**
 * If the server's response is lost, the app looks for the sent message among this many of the latest messages. The number is high
 * because the server creates a message for each recipient, and the instructor may have sent the same text to another group
 * before.
 */
const input = { first: 200 };

/** Returns a function that sends a message to a whole group of the class. */
export const useSendClassMessage = (classId: number) => {
  const authorizedUserId = useAuthorizedUserId();
  const queryServer = useServerQuery();
  const client = useApolloClient();
  const [send] = useSendMutation(directMessageMutation, {
    refetchQueries: ["DirectMessage_directMessagesFeed"],
  });
  return useSendOnce({
    outcomeCheck: createNewIdCheck(async ({ message: text }: ClassMessage) => {
      const response = await queryServer(latestMessagesQuery, { input });
      return response?.directMessagesFeed?.directMessages?.filter(
        ({ message, sender }) => sender?.id === authorizedUserId && isSameText(message, text),
      );
    }),
    key: `MessageToClass:${classId}`,
    send: async (classMessage) => {
      const result = await send({ input: { ...classMessage, classId } });
      if (result.record?.directMessages?.length !== 0) return result;
      // The message reached nobody, so its group must be empty by now. For example, all attendees may have become no-shows when
      // the class started. Refetch the number of people in each group.
      void client.refetchQueries({ include: "active" });
      return { error: new Error(REJECTED_WITHOUT_REASON) };
    },
    duplicateRisk: "people",
  });
};
