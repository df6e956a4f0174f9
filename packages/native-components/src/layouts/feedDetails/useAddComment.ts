import { useAskServer, useSendMutation, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { findByNewId, useSendOnce } from "../../utilities/lostAnswers";
import { getIsSameText } from "../../utilities/texts";
import { addCommentMutation, feedItemQuery } from "./FeedDetails.operations";

/** Adds a comment to the entry that `input` asks for. `comments` are those on screen. */
export const useAddComment = (
  input: VariablesOf<typeof feedItemQuery>["input"],
  comments?: readonly { id: number }[] | null,
) => {
  const authorizedUserId = useAuthorizedUserId();
  const askServer = useAskServer();
  const [addComment] = useSendMutation(addCommentMutation);
  return useSendOnce({
    evidence: findByNewId(
      async (text: string) => {
        const answer = await askServer(feedItemQuery, { input });
        return answer?.feedItem?.comments?.filter(
          ({ comment, user }) => user?.id === authorizedUserId && getIsSameText(comment, text),
        );
      },
      () => comments,
    ),
    isEachForItself: true,
    key: `Comment:${input.id}`,
    send: (comment) => addComment({ input: { comment, feedItemId: input.id } }),
  });
};
