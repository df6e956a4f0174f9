import { useApolloClient } from "@apollo/client/react";
import { REJECTED_WITHOUT_REASON, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { directMessageMutation, latestMessagesQuery } from "./ClassDirectMessage.operations";

type ClassMessage = Omit<VariablesOf<typeof directMessageMutation>["input"], "classId">;

/** A group gets as many messages as it has people, and the next group may get the same text. */
const input = { first: 200 };

/** Writes to many people of a class at once. */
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
      // The class may have begun since its people were counted, and all of them are missing now.
      void client.refetchQueries({ include: "active" });
      return { error: new Error(REJECTED_WITHOUT_REASON) };
    },
    duplicateRisk: "people",
  });
};
