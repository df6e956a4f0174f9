/*
 * Holds the comment while it is typed and saves it when the member leaves the step. The screen's
 * buttons and the phone's back button share one handler. A failed save keeps the step open with
 * its text, unless the member chooses to leave without saving.
 */
import { useState } from "react";
import { graphql, useSendMutation } from "../../../graphql";
import { useAfterAutocorrect } from "../../../hooks/useAfterAutocorrect";
import { emptyIfBlank, isSameText } from "../../../utilities/texts";
import { useSaveAndGoBack } from "../hooks/useSaveAndGoBack";
import { useSendVisitChange } from "../hooks/useSendVisitChange";
import { type SubStepProps, useStepBackHandler } from "../steps";
import { Comments } from "./Comments";

const updateCheckinCommentMutation = graphql(`
  mutation updateCheckinComment($input: UpdateCheckinCommentInput!) {
    updateCheckinComment(input: $input) { id comment }
  }
`);

export const CommentsDataLayer = ({ backHandlerRef, setScreen, visit }: SubStepProps) => {
  // Read from the visit only on mount, so a later refetch doesn't overwrite what is being typed.
  const [comment, setComment] = useState(visit.comment ?? "");
  const [update] = useSendMutation(updateCheckinCommentMutation);
  const sendChange = useSendVisitChange(visit.id);
  const [save, isSaving] = useSaveAndGoBack(setScreen, async () => {
    const { error } = await sendChange(
      () => update({ input: { comment: emptyIfBlank(comment), id: visit.id } }),
      (latest) => latest !== undefined && isSameText(latest.comment, comment),
    );
    // Returned rather than thrown, because `useSaveAndGoBack` decides by this value whether to
    // leave the step.
    return error;
  });
  const onBack = useAfterAutocorrect(() => void save());
  useStepBackHandler(backHandlerRef, onBack);
  return <Comments comment={comment} isSaving={isSaving} onBack={onBack} onChange={setComment} />;
};
