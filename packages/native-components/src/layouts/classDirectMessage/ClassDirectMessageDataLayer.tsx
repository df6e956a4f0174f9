import { useQuery } from "@apollo/client/react";
import { use, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NotFound } from "../../components/notFound";
import { AlertContext } from "../../context/alert";
import { isNotFound, isRefused } from "../../graphql";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { generateSetParamByValue, goBack } from "../../utilities/navigation";
import { bottomPadding } from "../../utilities/safeArea";
import { ClassDirectMessage } from "./ClassDirectMessage";
import { classQuery } from "./ClassDirectMessage.operations";
import { getGapText, getGroup } from "./ClassDirectMessage.utils";
import { useGroupTotals } from "./useGroupTotals";
import { useSendToClass } from "./useSendToClass";

type MessageToClassProps = Pick<ScreenProps<"ClassDirectMessage">, "navigation"> & {
  chosenGroup?: string | null;
  classId: number;
};

const MessageToClass = ({ chosenGroup, classId, navigation }: MessageToClassProps) => {
  const { onOpen: openAlert } = use(AlertContext);
  const insets = useSafeAreaInsets();
  const [message, setMessage] = useState("");
  const { data, error } = useQuery(classQuery, { variables: { input: { id: classId } } });
  const groups = useGroupTotals(classId);
  const group = getGroup(chosenGroup, groups.totals);
  const send = useSendToClass(classId);
  const [onDirectMessage, isSending] = useOnePress(async () => {
    if (!group || !message.trim()) {
      const messageText = getGapText(groups.totals, group);
      openAlert({ isOpen: true, messageText, titleText: "Almost there..." });
      return;
    }
    const { error: failure } = await send({ group, message });
    if (!failure) {
      // Whoever has left meanwhile stays where they are.
      if (navigation.isFocused()) goBack({ backupRouteName: "InstructorDashboard", navigation });
    } else if (isRefused(failure)) {
      openAlert({ isOpen: true, messageText: "Something went wrong", titleText: "Oops!" });
    } else tellFailure(failure);
  });

  if (isNotFound(error)) return <NotFound />;
  return (
    <ClassDirectMessage
      {...groups}
      bottomPadding={bottomPadding({ insets })}
      classInstance={data?.class}
      group={group}
      isSending={isSending}
      message={message}
      navigation={navigation}
      onChangeGroup={generateSetParamByValue({ navigation, param: "group" })}
      onDirectMessage={onDirectMessage}
      setMessage={setMessage}
    />
  );
};

export const ClassDirectMessageDataLayer = ({ navigation, route }: ScreenProps<"ClassDirectMessage">) => {
  const { group, id } = route.params ?? {};
  return id == null ? (
    <NotFound />
  ) : (
    <MessageToClass chosenGroup={group} classId={id} navigation={navigation} />
  );
};
