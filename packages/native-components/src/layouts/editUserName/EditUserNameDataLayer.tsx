import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useEditor } from "../../hooks/useEditor";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { getIsSameText } from "../../utilities/texts";
import { EditUserName } from "./EditUserName";
import { getRefusalText } from "./EditUserName.utils";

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
  const { answer, hasFailed } = useLastAnswer(data?.user, { loading });
  const [updateName] = useSendMutation(updateNameMutation);
  const { canSave, change, goBack, isSaving, save, values } = useEditor({
    backupRouteName: "Settings",
    empty,
    isLoading: !answer,
    navigation,
    send: (input) =>
      sendAndCheck({
        getIsDone: ({ firstname, lastname }: Member) =>
          getIsSameText(firstname, input.firstname) && getIsSameText(lastname, input.lastname),
        refetch,
        send: () => updateName({ input }),
      }),
    stored: answer && { firstname: answer.firstname ?? "", lastname: answer.lastname ?? "" },
    tellRefusal: (error) => tellFailure(error, "Error", getRefusalText(error.message)),
  });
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
