import { useState } from "react";
import { graphql, useSendMutation } from "../../../graphql";
import { useAfterAutocorrect } from "../../../hooks/useAfterAutocorrect";
import { useSaveAndReturn } from "../hooks/useSaveAndReturn";
import { useSendChange } from "../hooks/useSendChange";
import { type OtherStepProps, useStepBack } from "../steps";
import { Comments } from "./Comments";

const updateCheckinCommentMutation = graphql(`
  mutation updateCheckinComment($input: UpdateCheckinCommentInput!) {
    updateCheckinComment(input: $input) { id comment }
  }
`);

export const CommentsDataLayer = ({ backButton, setScreen, visit }: OtherStepProps) => {
  const [comment, setComment] = useState(visit.comment ?? "");
  const [update] = useSendMutation(updateCheckinCommentMutation);
  const sendChange = useSendChange(visit.id);
  const [save, isSaving] = useSaveAndReturn(setScreen, async () => {
    const { error } = await sendChange(
      () => update({ input: { comment, id: visit.id } }),
      (latest) => latest?.comment === comment,
    );
    return error;
  });
  const onBack = useAfterAutocorrect(() => void save());
  useStepBack(backButton, onBack);
  return <Comments comment={comment} isSaving={isSaving} onBack={onBack} onChange={setComment} />;
};
