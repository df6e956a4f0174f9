import { graphql, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditor } from "../../hooks/useEditor";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { TextEditor } from "./TextEditor";

export const instagramQuery = graphql(`
  query EditInstructorInstagram_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id instagramUsername } }
  }
`);

export const updateInstructorInstagramMutation = graphql(`
  mutation EditInstructorInstagram_updateInstructorInstagram($input: UpdateInstructorInstagramInput!) {
    updateInstructorInstagram(input: $input) {
      id
      instructor { id instagramUsername integratedWithInstagram }
    }
  }
`);

const empty = { instagramUsername: "" };

export const EditInstructorInstagramDataLayer = ({ navigation }: ScreenProps<"EditInstructorInstagram">) => {
  const { data, loading } = useMemberQuery(instagramQuery);
  const { answer, hasFailed } = useLastAnswer(data?.user, { loading });
  const instructor = answer?.instructor;
  const [updateInstagram] = useSendMutation(updateInstructorInstagramMutation);
  const { change, goBack, isSaving, save, values } = useEditor({
    backupRouteName: "InstructorEditProfile",
    empty,
    navigation,
    send: (input) => updateInstagram({ input }),
    stored: instructor && { instagramUsername: instructor.instagramUsername ?? "" },
    tellRefusal: (error) => tellFailure(error, "Error", "Something went wrong"),
  });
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
