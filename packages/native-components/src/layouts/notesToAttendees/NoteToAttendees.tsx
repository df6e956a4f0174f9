import { KeyboardForm } from "@quorvale/device";
import { View } from "react-native";
import { ContainedButton } from "../../components/containedButton";
import { IconButton } from "../../components/iconButton";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./NoteToAttendees.styles";
import { formatStartTime } from "./NoteToAttendees.utils";

type NoteToAttendeesProps = {
  dates: string | null;
  isSending: boolean;
  name: string | null;
  note: string | null;
  /** The text that says who will be notified. */
  notice: string;
  onChangeNote: (note: string) => void;
  onClose: () => void;
  onConfirm: () => void;
  startTime: number | null;
  title: string;
};

const { main } = stylesheets;

/**
 * Asks the instructor to confirm a change before the attendees of the class are notified. The instructor can
 * add a message.
 */
export const NoteToAttendees = ({
  dates,
  isSending,
  name,
  note,
  notice,
  onChangeNote,
  onClose,
  onConfirm,
  startTime,
  title,
}: NoteToAttendeesProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  return (
    <ScreenFrame
      left={
        <IconButton
          aria-label="Close"
          icon="close"
          isDisabled={isSending}
          onPress={onClose}
          type="OUTLINED"
        />
      }
      title={title}
    >
      <KeyboardForm
        contentContainerStyle={main.content}
        footer={
          <View style={[main.button, bottomInsetStyle]}>
            <ContainedButton isDisabled={isSending} onPress={onConfirm}>
              Confirm changes
            </ContainedButton>
          </View>
        }
        showsVerticalScrollIndicator={false}
      >
        <View>
          <Text size="subtitle2" style={main.centered}>
            {name}
          </Text>
          {startTime !== null && <Text style={main.centered}>{formatStartTime(startTime)}</Text>}
          {dates && <Text style={main.centered}>{dates}</Text>}
        </View>
        <Text style={main.centered}>{notice}</Text>
        <TextInput
          aria-label="Message"
          multiline
          numberOfLines={5}
          onChangeText={onChangeNote}
          placeholder="Message (optional)..."
          style={themed("field")}
          value={note}
        />
      </KeyboardForm>
    </ScreenFrame>
  );
};
