import type { TypedDocumentNode } from "@apollo/client";
import { use } from "react";
import { AlertContext } from "../../context/alert";
import { isRejected, useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { showErrorAlert } from "../../utilities/errors";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { type Comments, getCommentRejectionText, isSentComment } from "./ClassChat.utils";
import type * as Overlay from "./comments/Comments.operations";

type Operations = {
  classQuery: TypedDocumentNode<
    { class: { comments: Comments } | null },
    VariablesOf<typeof Overlay.classQuery>
  >;
  leaveCommentMutation: typeof Overlay.leaveCommentMutation;
};

type Options = {
  /** The comments that the chat shows. */
  comments: Comments;
  instructorName: string;
  /**
   * Identifies the chat. A retry after a lost response then doesn't create a second comment. Moods have no
   * key, because each press is meant to send a new one.
   */
  key?: string;
  getElapsedSeconds: () => number | null;
};

/** A comment or a mood, and the class that it is for. */
type Entry = VariablesOf<typeof Overlay.leaveCommentMutation>;

/** Returns a function that sends a comment or a mood and resolves to true if the server has accepted it. */
export const useSendChatEntry = (
  operations: Operations,
  { comments, instructorName, key, getElapsedSeconds }: Options,
) => {
  const authorizedUserId = useAuthorizedUserId();
  const { onOpen: openAlert } = use(AlertContext);
  const queryServer = useServerQuery();
  const [leaveComment] = useSendMutation(operations.leaveCommentMutation);
  const sendOnce = useSendOnce({
    outcomeCheck: createNewIdCheck(
      async ({ input, instructorId }: Entry) => {
        const data = await queryServer(operations.classQuery, { input: { id: input.id }, instructorId });
        return data?.class?.comments?.filter((comment) => isSentComment(comment, input, authorizedUserId));
      },
      () => comments,
    ),
    isKeyedByContent: true,
    key,
    send: ({ input, instructorId }) =>
      leaveComment({
        input: { ...input, elapsedSeconds: getElapsedSeconds() },
        instructorId,
      }),
  });
  return async (entry: Entry): Promise<boolean> => {
    const { error } = await sendOnce(entry);
    if (error && isRejected(error)) {
      const messageText = getCommentRejectionText(error.message, instructorName);
      openAlert({ isOpen: true, messageText, titleText: "Oops!" });
    } else if (error) showErrorAlert(error);
    return !error;
  };
};
