import { useState } from "react";
import { graphql, useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import { tellFailure } from "../../utilities/failures";
import { type CardDialog, ClassDetailCard, type ClassDetailCardProps } from "./ClassDetailCard";

const deleteClassDetailMutation = graphql(`
  mutation ClassDetailCard_deleteClassDetail($input: DeleteClassDetailInput!) {
    deleteClassDetail(input: $input) { id isActive }
  }
`);

export const ClassDetailCardDataLayer = (props: ClassDetailCardProps) => {
  const [dialog, setDialog] = useState<CardDialog>(null);
  const [deleteClassDetail] = useSendMutation(deleteClassDetailMutation, {
    // The classes that were still to come from this template are gone with it.
    refetchQueries: ["InstructorSchedule_classesFeed"],
  });
  // The lists leave out deleted templates, and the card goes with its question.
  const [onDelete] = useOnePress(async () => {
    const { error } = await deleteClassDetail({ input: { id: props.id } });
    if (error) tellFailure(error, "Your class wasn’t deleted");
  });
  return <ClassDetailCard {...props} dialog={dialog} onDelete={onDelete} onOpen={setDialog} />;
};
