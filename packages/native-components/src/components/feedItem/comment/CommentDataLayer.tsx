/*
 * Adds deletion to a comment. Pressing a comment that the member may delete opens an action sheet,
 * and choosing "Delete Comment" there starts the removal. `sendAndVerify` gets the mutation, a way
 * to load the entry again, and a test that tells from the loaded entry whether the comment is
 * gone. An error that remains after that is shown in an alert.
 */
import { useApolloClient } from "@apollo/client/react";
import { useActionSheet } from "@quorvale/device";
import { networkOnly } from "../../../graphql";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../../utilities/errors";
import { sendAndVerify } from "../../../utilities/unconfirmedRequests";
import type { FeedComment } from "../FeedItem.fragments";
import { entryQuery, type LatestEntry, removeCommentMutation } from "../FeedItem.operations";
import { Comment } from "./Comment";

type CommentDataLayerProps = FeedComment & {
  /** The id of the entry that the comment belongs to. */
  feedItemId: number;
  isDetailsScreen?: boolean;
  /** The id of the member who created the entry. */
  ownerId?: number;
};

/**
 * The two indexes are positions in `options`, so they must change along with its order.
 */
const OPTIONS = { cancelButtonIndex: 1, destructiveButtonIndex: 0, options: ["Delete Comment", "Cancel"] };

export const CommentDataLayer = ({
  feedItemId,
  isDetailsScreen = false,
  ownerId,
  ...comment
}: CommentDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const { showActionSheetWithOptions } = useActionSheet();
  // Both the entry's creator and the comment's author can delete it. If member 7 created the entry
  // and member 9 wrote the comment, the button works for 7 and 9. Without a signed-in member, it
  // works for nobody.
  const canDelete = authorizedUserId !== null && [ownerId, comment.user?.id].includes(authorizedUserId);
  const [remove, isRemoving] = useExclusiveAction(async () => {
    // An empty response isn't an error here. Members can delete their comment even if they can no longer see
    // the entry.
    const { error } = await sendAndVerify({
      // An empty list passes, as the deleted comment may have been the last one. A missing list
      // doesn't, because it says nothing about the comment.
      isApplied: ({ comments }: LatestEntry) => comments?.every(({ id }) => id !== comment.id) ?? false,
      refetch: () =>
        client.query({ ...networkOnly, query: entryQuery, variables: { input: { id: feedItemId } } }),
      send: () =>
        client.mutate({ mutation: removeCommentMutation, variables: { input: { id: comment.id } } }),
    });
    if (error) showErrorAlert(error);
  });
  const openOptions = () =>
    showActionSheetWithOptions(OPTIONS, (index) => {
      // "Cancel" has index 1, so it falls through and nothing is sent.
      if (index === OPTIONS.destructiveButtonIndex) void remove();
    });
  return (
    <Comment
      {...comment}
      isDetailsScreen={isDetailsScreen}
      isRemoving={isRemoving}
      onPress={canDelete ? openOptions : undefined}
    />
  );
};
