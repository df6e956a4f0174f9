import { useApolloClient } from "@apollo/client/react";
import { REJECTED_WITHOUT_REASON, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { directMessageMutation, latestMessagesQuery } from "./ClassDirectMessage.operations";

type ClassMessage = Omit<VariablesOf<typeof directMessageMutation>["input"], "classId">;

/**
 * If the response to a message is lost, the app looks for that message among the latest ones. `first` is
 * high, because the server creates one message for each recipient.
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
      // Nobody received the message, so the group must be empty by now. For example, all attendees may have
      // become no-shows. Refetch the number of people in each group.
      void client.refetchQueries({ include: "active" });
      return { error: new Error(REJECTED_WITHOUT_REASON) };
    },
    duplicateRisk: "people",
  });
};
