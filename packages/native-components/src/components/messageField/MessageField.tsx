import type { StyleProp, TextStyle } from "react-native";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { TextInput } from "../textInput";
import { getMaxLines } from "./getMaxLines";
import { stylesheets } from "./MessageField.styles";
import { getSendKeyProps } from "./sendKey";

type MessageFieldProps = {
  isDisabled?: boolean;
  onChangeText: (text: string) => void;
  /** Called when the user presses the return key. Without `onSend`, this key starts a new line. */
  onSend?: () => void;
  placeholder: string;
  style?: StyleProp<TextStyle>;
  value: string;
};

/** A text field for writing a message. It gets the focus when it appears, and grows to four lines. */
export const MessageField = ({
  isDisabled = false,
  onChangeText,
  onSend,
  placeholder,
  style,
  value,
}: MessageFieldProps) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  return (
    <TextInput
      {...(onSend && getSendKeyProps(onSend))}
      aria-label="Message"
      autoFocus={!isDisabled}
      editable={!isDisabled}
      hitSlop={25}
      multiline
      numberOfLines={getMaxLines(value)}
      onChangeText={onChangeText}
      placeholder={placeholder}
      placeholderTextColor={getThemeColor({
        key: isDisabled ? "components.search.disabledPlaceholder" : "components.search.placeholder",
        theme,
      })}
      returnKeyType={onSend && "send"}
      style={themed("field", style)}
      underlineColorAndroid="transparent"
      value={value}
    />
  );
};
