/*
 * Lets an instructor edit the bio in the shared TextEditor. The stored bio seeds the edit form,
 * typing changes the form's value, and Save sends it through sendAndVerify, which gets the member
 * query's refetch and a check to compare the stored text with the sent one.
 */
import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { isSameText } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { TextEditor } from "./TextEditor";

export const userQuery = graphql(`
  query EditInstructorBio_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id bio } }
  }
`);

export const updateInstructorBioMutation = graphql(`
  mutation EditInstructorBio_updateInstructorBio($input: UpdateInstructorBioInput!) {
    updateInstructorBio(input: $input) { id instructor { id bio } }
  }
`);

type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

/**
 * Has the same shape as the stored values, so the field has a string to show when there is no
 * stored bio to use.
 */
const empty = { bio: "" };

export const EditInstructorBioDataLayer = ({ navigation }: ScreenProps<"EditInstructorBio">) => {
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { retained, hasFailed } = useRetainedData(data?.user, { loading });
  const instructor = retained?.instructor;
  const [updateBio] = useSendMutation(updateInstructorBioMutation);
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "InstructorEditProfile",
    empty,
    navigation,
    send: ({ bio }) =>
      sendAndVerify({
        // The check reads a member from the query, not the mutation's result, which is why the
        // query and the mutation select the same bio field.
        isApplied: (member: Member) => isSameText(member.instructor?.bio, bio),
        refetch,
        send: () => updateBio({ input: { instructorBio: bio } }),
      }),
    stored: instructor && { bio: instructor.bio ?? "" },
  });
  // Save needs a loaded instructor, no save in progress and a real change. The change is judged on
  // valuesToSend, not on the typed values, and a null bio counts as an empty string: with null
  // stored and "" to send, Save stays disabled.
  return (
    <TextEditor
      canSave={!!instructor && !isSaving && valuesToSend.bio !== (instructor.bio ?? "")}
      hasFailed={hasFailed}
      isSaving={isSaving}
      label="Bio"
      numberOfLines={6}
      onCancel={goBack}
      onChange={(bio) => change({ bio })}
      onSave={save}
      title="Edit Bio"
      value={values.bio}
    />
  );
};
