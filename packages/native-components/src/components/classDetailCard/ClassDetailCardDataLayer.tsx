import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { graphql, networkOnly, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { type CardDialog, ClassDetailCard, type ClassDetailCardProps } from "./ClassDetailCard";

const deleteClassDetailMutation = graphql(`
  mutation ClassDetailCard_deleteClassDetail($input: DeleteClassDetailInput!) {
    deleteClassDetail(input: $input) { id isActive }
  }
`);

/**
 * Fetches whether a class template still exists. If the response to a deletion was lost, this shows whether
 * it succeeded.
 */
const classDetailQuery = graphql(`
  query ClassDetailCard_classDetail($input: ClassDetailInput!) {
    classDetail(input: $input) { id isActive }
  }
`);

export const ClassDetailCardDataLayer = (props: ClassDetailCardProps) => {
  const client = useApolloClient();
  const [dialog, setDialog] = useState<CardDialog>(null);
  const [deleteClassDetail] = useSendMutation(deleteClassDetailMutation);
  // The dialog doesn't have to be closed after a deletion. The card leaves the list, and the dialog unmounts
  // with it.
  const [onDelete, isDeleting] = useExclusiveAction(async () => {
    const variables = { input: { id: props.id } };
    const { error } = await sendAndVerify({
      isApplied: ({ isActive }: { isActive: boolean | null }) => isActive === false,
      refetch: () => client.query({ ...networkOnly, query: classDetailQuery, variables }),
      send: () => deleteClassDetail(variables),
    });
    if (error) return showErrorAlert(error, "Your class wasn’t deleted");
    // Deleting a template also deletes its upcoming classes.
    void client.refetchQueries({ include: ["InstructorSchedule_classesFeed"] });
  });
  return (
    <ClassDetailCard
      {...props}
      dialog={dialog}
      isDeleting={isDeleting}
      onDelete={onDelete}
      onDialogChange={setDialog}
    />
  );
};
