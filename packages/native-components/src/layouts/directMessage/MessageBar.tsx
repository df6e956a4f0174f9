/*
 * Renders the row for writing a message and leaves the text and the sending to its parent. A block
 * or report disables both the field and the button.
 */
import { View } from "react-native";
import { MessageField } from "../../components/messageField";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./DirectMessage.styles";

type MessageBarProps = {
  /** Whether one of the two users has blocked or reported the other. */
  isDisabled: boolean;
  /**
   * Disables only the button. The field stays editable, so the next message can be started during
   * a request.
   */
  isSending: boolean;
  message: string;
  /**
   * Called by the button and by the field's own `onSend`. The latter isn't held back by
   * `isSending`, so the caller must handle calls during a request.
   */
  onDirectMessage: () => void;
  setMessage: (message: string) => void;
};

const { main } = stylesheets;

/** The message field with its "Send" button. */
export const MessageBar = ({
  isDisabled,
  isSending,
  message,
  onDirectMessage,
  setMessage,
}: MessageBarProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("bar")}>
      <MessageField
        isDisabled={isDisabled}
        onChangeText={setMessage}
        onSend={onDirectMessage}
        placeholder={isDisabled ? "Messaging Disabled" : "Leave a message"}
        style={main.field}
        value={message}
      />
      <Touchable
        disabled={isDisabled || isSending}
        hitSlop={{ bottom: 14, left: 8, right: 16, top: 14 }}
        onPress={onDirectMessage}
      >
        <Text size="body1" style={isDisabled || isSending ? main.sendDisabled : main.send}>
          Send
        </Text>
      </Touchable>
    </View>
  );
};
