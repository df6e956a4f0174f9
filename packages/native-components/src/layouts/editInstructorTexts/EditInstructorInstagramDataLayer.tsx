import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditor } from "../../hooks/useEditor";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { getIsSameText } from "../../utilities/texts";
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

type Member = NonNullable<ResultOf<typeof instagramQuery>["user"]>;

const empty = { instagramUsername: "" };

export const EditInstructorInstagramDataLayer = ({ navigation }: ScreenProps<"EditInstructorInstagram">) => {
  const { data, loading, refetch } = useMemberQuery(instagramQuery);
  const { answer, hasFailed } = useLastAnswer(data?.user, { loading });
  const instructor = answer?.instructor;
  const [updateInstagram] = useSendMutation(updateInstructorInstagramMutation);
  const { change, goBack, isSaving, save, values } = useEditor({
    backupRouteName: "InstructorEditProfile",
    empty,
    navigation,
    send: (input) =>
      sendAndCheck({
        getIsDone: (member: Member) =>
          getIsSameText(member.instructor?.instagramUsername, input.instagramUsername),
        refetch,
        send: () => updateInstagram({ input }),
      }),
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
