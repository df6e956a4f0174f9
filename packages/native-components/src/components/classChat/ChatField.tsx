import { type StyleProp, View, type ViewStyle } from "react-native";
import { assets } from "../../assets";
import { Picture } from "../picture";
import { TextInput } from "../textInput";
import { Touchable } from "../touchable";
import { styles } from "./ChatBar.styles";

type ChatFieldProps = {
  /** Color of the text and the cursor. */
  color: string | undefined;
  onBlur: () => void;
  onChangeText: (text: string) => void;
  onClear: () => void;
  onFocus: () => void;
  onSend: () => void;
  placeholderColor?: string;
  style?: StyleProp<ViewStyle>;
  value: string;
};

/** The text field for a comment. The keyboard's send key sends the comment. */
export const ChatField = ({
  color,
  onClear,
  onSend,
  placeholderColor = "rgba(255, 255, 255, 0.6)",
  style,
  value,
  ...handlers
}: ChatFieldProps) => (
  <View style={[styles.field, style]}>
    <TextInput
      {...handlers}
      aria-label="Comment"
      // Without this, Android in landscape would cover the video with a full-screen text field.
      disableFullscreenUI
      onSubmitEditing={onSend}
      placeholder="Write a comment..."
      placeholderTextColor={placeholderColor}
      returnKeyType="send"
      selectionColor={color}
      style={[styles.input, { color }]}
      underlineColorAndroid="transparent"
      value={value}
    />
    {value !== "" && (
      <Touchable aria-label="Clear" hitSlop={11} onPress={onClear} style={styles.clear}>
        <Picture color={color} height={10} source={assets.close} width={10} />
      </Touchable>
    )}
  </View>
);
