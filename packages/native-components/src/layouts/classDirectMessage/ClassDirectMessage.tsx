import { KeyboardForm } from "@quorvale/device";
import dayjs from "dayjs";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ChoiceChips } from "../../components/choiceChips";
import { ContainedButton } from "../../components/containedButton";
import { MessageField } from "../../components/messageField";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { isWeb } from "../../utilities/platform";
import type { MessagedClass } from "./ClassDirectMessage.operations";
import { styles } from "./ClassDirectMessage.styles";
import { type GroupTotals, getGroupChoices, type RecipientGroup } from "./ClassDirectMessage.utils";

type ClassDirectMessageProps = {
  bottomPadding: number;
  /** Undefined while loading. */
  classInstance?: MessagedClass | null;
  /** The group that receives the message. */
  group: RecipientGroup | undefined;
  /** Whether the number of people in each group couldn't be loaded. */
  hasFailed: boolean;
  isLoading: boolean;
  isSending: boolean;
  message: string;
  onChangeGroup: (group: RecipientGroup) => void;
  onDirectMessage: () => void;
  setMessage: (message: string) => void;
  totals: GroupTotals | null;
};

/** A form that sends one message to a whole group of people in a class, such as its attendees. */
export const ClassDirectMessage = ({
  bottomPadding,
  classInstance,
  group,
  hasFailed,
  isLoading,
  isSending,
  message,
  onChangeGroup,
  onDirectMessage,
  setMessage,
  totals,
}: ClassDirectMessageProps) => (
  <ScreenFrame backupRouteName="InstructorDashboard" title="Send message">
    <KeyboardForm contentContainerStyle={[styles.content, { paddingBottom: bottomPadding }]}>
      <Text size="body1" style={styles.hint}>
        Save time by sending a direct message to multiple people at once
      </Text>
      <View style={styles.about}>
        <Text role="heading" size="subtitle1" style={styles.text}>
          {classInstance?.name}
        </Text>
        <Text size="body1" style={styles.text}>
          {classInstance?.startTime != null &&
            dayjs.unix(classInstance.startTime).format("ddd, MMM D [at] h:mm A")}
        </Text>
      </View>
      <View style={styles.chips}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading} isSmall>
          {totals && <ChoiceChips choices={getGroupChoices(totals, group)} onChange={onChangeGroup} />}
        </AsyncContent>
      </View>
      <MessageField
        onChangeText={setMessage}
        // In browsers, Enter starts a new line. If it sent the message, the whole class could get an
        // unfinished one.
        onSend={isWeb ? undefined : onDirectMessage}
        placeholder="Your message..."
        style={styles.field}
        value={message}
      />
      <ContainedButton isDisabled={isSending} isFullWidth onPress={onDirectMessage}>
        Send
      </ContainedButton>
    </KeyboardForm>
  </ScreenFrame>
);
