/*
 * Connects the form for messaging a class to its route, its queries and the sending of the
 * message. The chosen group lives in the route parameter "group": choosing a chip writes it, and
 * the next render derives the recipients from it and the loaded totals. The text lives in
 * `useEditForm`, whose `save` hands it on together with the group. If either is missing, pressing
 * "Send" opens an alert that says why.
 */
import { useQuery } from "@apollo/client/react";
import { use } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NotFound } from "../../components/notFound";
import { AlertContext } from "../../context/alert";
import { isNotFound, isRejected } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { generateSetParamByValue } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { ClassDirectMessage } from "./ClassDirectMessage";
import { classQuery } from "./ClassDirectMessage.operations";
import { getCannotSendText, getRecipientGroup, type RecipientGroup } from "./ClassDirectMessage.utils";
import { useGroupTotals } from "./useGroupTotals";
import { useSendClassMessage } from "./useSendClassMessage";

type ClassMessageFormProps = Pick<ScreenProps<"ClassDirectMessage">, "navigation"> & {
  chosenGroup?: string | null;
  classId: number;
};

const ClassMessageForm = ({ chosenGroup, classId, navigation }: ClassMessageFormProps) => {
  const { onOpen: openAlert } = use(AlertContext);
  const insets = useSafeAreaInsets();
  const { data, error } = useQuery(classQuery, { variables: { input: { id: classId } } });
  const groups = useGroupTotals(classId);
  // A known group from the route counts even before the totals are loaded. Once they are, a group
  // with a total of 0 gives undefined, which blocks sending.
  const group = getRecipientGroup(chosenGroup, groups.totals);
  const send = useSendClassMessage(classId);
  const { change, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "InstructorDashboard",
    empty: { message: "" },
    navigation,
    // The group arrives as the argument of `save`, because the form's own values hold just the
    // text.
    send: ({ message }, recipientGroup: RecipientGroup) => send({ group: recipientGroup, message }),
    showError: (sendError) =>
      isRejected(sendError)
        ? openAlert({ isOpen: true, messageText: "Something went wrong", titleText: "Oops!" })
        : showErrorAlert(sendError),
  });
  const chooseGroup = generateSetParamByValue({ navigation, param: "group" });
  const onDirectMessage = () => {
    if (group && valuesToSend.message) return save(group);
    const messageText = getCannotSendText(groups.totals, group);
    openAlert({ isOpen: true, messageText, titleText: "Almost there..." });
  };

  // Other errors keep the form on screen, with the class name and time left blank if there is no
  // data.
  if (isNotFound(error)) return <NotFound />;
  return (
    <ClassDirectMessage
      {...groups}
      bottomPadding={bottomPadding({ insets })}
      classInstance={data?.class}
      group={group}
      isSending={isSaving}
      message={values.message}
      // While a message is being sent, its group can't be changed.
      onChangeGroup={(recipientGroup) => !isSaving && chooseGroup(recipientGroup)}
      onDirectMessage={onDirectMessage}
      setMessage={(message) => change({ message })}
    />
  );
};

export const ClassDirectMessageDataLayer = ({ navigation, route }: ScreenProps<"ClassDirectMessage">) => {
  const { group, id } = route.params ?? {};
  // The check is here, outside `ClassMessageForm`, so that its queries run only with an id.
  return id == null ? (
    <NotFound />
  ) : (
    <ClassMessageForm chosenGroup={group} classId={id} navigation={navigation} />
  );
};
