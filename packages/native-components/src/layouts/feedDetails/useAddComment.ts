import { useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { addCommentMutation, feedItemQuery } from "./FeedDetails.operations";

/**
 * Returns a function that adds a comment to an entry in the feed. `input` contains the entry's id. `comments`
 * are already on screen.
 */
export const useAddComment = (
  input: VariablesOf<typeof feedItemQuery>["input"],
  comments?: readonly { id: number }[] | null,
) => {
  const authorizedUserId = useAuthorizedUserId();
  const queryServer = useServerQuery();
  const [addComment] = useSendMutation(addCommentMutation);
  return useSendOnce({
    outcomeCheck: createNewIdCheck(
      async (text: string) => {
        const response = await queryServer(feedItemQuery, { input });
        return response?.feedItem?.comments?.filter(
          ({ comment, user }) => user?.id === authorizedUserId && isSameText(comment, text),
        );
      },
      () => comments,
    ),
    isKeyedByContent: true,
    key: `Comment:${input.id}`,
    send: (comment) => addComment({ input: { comment, feedItemId: input.id } }),
  });
};
