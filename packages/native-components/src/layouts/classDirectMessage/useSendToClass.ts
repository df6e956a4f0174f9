import { useAskServer, useSendMutation, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { findByNewId, useSendOnce } from "../../utilities/lostAnswers";
import { getIsSameText } from "../../utilities/texts";
import { directMessageMutation, latestMessagesQuery } from "./ClassDirectMessage.operations";

type ToClass = Omit<VariablesOf<typeof directMessageMutation>["input"], "classId">;

/** A group gets as many messages as it has people, and the next group may get the same text. */
const input = { first: 200 };

/** Writes to many people of a class at once. */
export const useSendToClass = (classId: number) => {
  const authorizedUserId = useAuthorizedUserId();
  const askServer = useAskServer();
  const [send] = useSendMutation(directMessageMutation, {
    refetchQueries: ["DirectMessage_directMessagesFeed"],
  });
  return useSendOnce({
    evidence: findByNewId(async ({ message: text }: ToClass) => {
      const answer = await askServer(latestMessagesQuery, { input });
      return answer?.directMessagesFeed?.directMessages?.filter(
        ({ message, sender }) => sender?.id === authorizedUserId && getIsSameText(message, text),
      );
    }),
    key: `MessageToClass:${classId}`,
    send: (toClass) => send({ input: { ...toClass, classId } }),
    stake: "people",
  });
};
