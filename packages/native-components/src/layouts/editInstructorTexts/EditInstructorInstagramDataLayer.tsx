/*
 * Lets an instructor edit the Instagram user name in the shared TextEditor. The flow runs from the
 * member query into the edit form and from there through sendAndVerify to the mutation. The member
 * query's refetch goes along, so the stored name can be compared with the one that was sent.
 */
import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { isSameText } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { TextEditor } from "./TextEditor";

export const instagramQuery = graphql(`
  query EditInstructorInstagram_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id instagramUsername } }
  }
`);

/**
 * Besides the edited name, this selects integratedWithInstagram, which the form doesn't read.
 */
export const updateInstructorInstagramMutation = graphql(`
  mutation EditInstructorInstagram_updateInstructorInstagram($input: UpdateInstructorInstagramInput!) {
    updateInstructorInstagram(input: $input) {
      id
      instructor { id instagramUsername integratedWithInstagram }
    }
  }
`);

type Member = NonNullable<ResultOf<typeof instagramQuery>["user"]>;

const empty = { instagramUsername: "" };

export const EditInstructorInstagramDataLayer = ({ navigation }: ScreenProps<"EditInstructorInstagram">) => {
  const { data, loading, refetch } = useMemberQuery(instagramQuery);
  const { retained, hasFailed } = useRetainedData(data?.user, { loading });
  const instructor = retained?.instructor;
  const [updateInstagram] = useSendMutation(updateInstructorInstagramMutation);
  // Until an instructor is loaded, stored is undefined. A loaded instructor without a name gives
  // an empty string, so the two states stay distinct for the form.
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorEditProfile",
    empty,
    navigation,
    // The form's values go to the mutation unchanged as its input, so the key instagramUsername
    // has to match the input type's field name.
    send: (input) =>
      sendAndVerify({
        isApplied: (member: Member) =>
          isSameText(member.instructor?.instagramUsername, input.instagramUsername),
        refetch,
        send: () => updateInstagram({ input }),
      }),
    stored: instructor && { instagramUsername: instructor.instagramUsername ?? "" },
    showError: (error) => showErrorAlert(error, "Error", "Something went wrong"),
  });
  // Save depends only on a loaded instructor and on no save being in progress, so it stays enabled
  // for an unchanged or empty name. No numberOfLines is passed, which makes TextEditor show a
  // single line with autocorrection off.
  return (
    <TextEditor
      canSave={!!instructor && !isSaving}
      hasFailed={hasFailed}
      isSaving={isSaving}
      label="Instagram"
      onCancel={goBack}
      onChange={(instagramUsername) => change({ instagramUsername })}
      onSave={save}
      title="Edit Profile"
      value={values.instagramUsername}
    />
  );
};
