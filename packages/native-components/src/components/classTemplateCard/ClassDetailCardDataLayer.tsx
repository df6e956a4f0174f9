import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { fromServer, graphql, useSendMutation } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { type CardDialog, ClassDetailCard, type ClassDetailCardProps } from "./ClassDetailCard";

const deleteClassDetailMutation = graphql(`
  mutation ClassDetailCard_deleteClassDetail($input: DeleteClassDetailInput!) {
    deleteClassDetail(input: $input) { id isActive }
  }
`);

/** Tells of a deletion whose answer got lost. */
const deletedDetailQuery = graphql(`
  query ClassDetailCard_classDetail($input: ClassDetailInput!) {
    classDetail(input: $input) { id isActive }
  }
`);

export const ClassDetailCardDataLayer = (props: ClassDetailCardProps) => {
  const client = useApolloClient();
  const [dialog, setDialog] = useState<CardDialog>(null);
  const [deleteClassDetail] = useSendMutation(deleteClassDetailMutation);
  // The lists leave out deleted templates, and the card goes with its question.
  const [onDelete, isDeleting] = useOnePress(async () => {
    const variables = { input: { id: props.id } };
    const { error } = await sendAndCheck({
      getIsDone: ({ isActive }: { isActive: boolean | null }) => isActive === false,
      refetch: () => client.query({ ...fromServer, query: deletedDetailQuery, variables }),
      send: () => deleteClassDetail(variables),
    });
    if (error) return tellFailure(error, "Your class wasn’t deleted");
    // The classes that were still to come from this template are gone with it.
    void client.refetchQueries({ include: ["InstructorSchedule_classesFeed"] });
  });
  return (
    <ClassDetailCard
      {...props}
      dialog={dialog}
      isDeleting={isDeleting}
      onDelete={onDelete}
      onOpen={setDialog}
    />
  );
};
