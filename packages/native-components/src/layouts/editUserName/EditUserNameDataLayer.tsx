/*
 * Loads the member's name into an edit form and saves both parts together. The retained query
 * result supplies the stored values, the view changes one part at a time, and Save passes the pair
 * through sendAndVerify to the mutation. Errors are shown with a text chosen by the server's
 * message.
 */
import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { isSameText } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { EditUserName } from "./EditUserName";
import { getNameRejectionText } from "./EditUserName.utils";

const userQuery = graphql(`
  query EditUserName_userQuery($input: UserInput!) {
    user(input: $input) { id firstname lastname }
  }
`);

const updateNameMutation = graphql(`
  mutation EditUserName_updateUserName($input: UpdateUserNameInput!) {
    updateUserName(input: $input) { id firstname lastname }
  }
`);

type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

const empty = { firstname: "", lastname: "" };

export const EditUserNameDataLayer = ({ navigation }: ScreenProps<"EditUserName">) => {
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { retained, hasFailed } = useRetainedData(data?.user, { loading });
  const [updateName] = useSendMutation(updateNameMutation);
  // Here canSave comes from the form itself, which is why it is told through isLoading that no
  // member is available yet.
  const { canSave, change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "Settings",
    empty,
    isLoading: !retained,
    navigation,
    // The form's values are the mutation's input as they stand, so their keys must match the input
    // type's field names.
    send: (input) =>
      sendAndVerify({
        // Both parts have to match. If only the first name agrees with what was sent, the change
        // doesn't count as applied.
        isApplied: ({ firstname, lastname }: Member) =>
          isSameText(firstname, input.firstname) && isSameText(lastname, input.lastname),
        refetch,
        send: () => updateName({ input }),
      }),
    stored: retained && { firstname: retained.firstname ?? "", lastname: retained.lastname ?? "" },
    // Only known messages get their own text; others become "Something went wrong".
    showError: (error) => showErrorAlert(error, "Error", getNameRejectionText(error.message)),
  });
  // Spreading the values supplies the firstname and lastname props, so renaming a form key also
  // changes what the view receives.
  return (
    <EditUserName
      {...values}
      canSave={canSave}
      hasFailed={hasFailed}
      isSaving={isSaving}
      onCancel={goBack}
      onChangeFirstname={(firstname) => change({ firstname })}
      onChangeLastname={(lastname) => change({ lastname })}
      onSave={save}
    />
  );
};
