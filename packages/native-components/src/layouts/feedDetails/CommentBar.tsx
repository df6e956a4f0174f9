import { useIsTyping } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { getMaxLines } from "../../components/messageField";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { Touchable } from "../../components/touchable";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./FeedDetails.styles";

export type CommentBarProps = {
  comment: string;
  inputRef: ComponentProps<typeof TextInput>["setRef"];
  /** Whether the field gets focus right away, because the member opened the screen to write a comment. */
  shouldAutoFocus: boolean;
  isSending: boolean;
  onChangeComment: (comment: string) => void;
  onFocus: () => void;
  onSend: () => void;
};

const { main } = stylesheets;

/** The field for a new comment, with a button to send it. */
export const CommentBar = ({
  comment,
  inputRef,
  shouldAutoFocus,
  isSending,
  onChangeComment,
  onFocus,
  onSend,
}: CommentBarProps) => {
  const themed = useThemeStyles(stylesheets);
  const [isFocused, focusState] = useIsOpen(false);
  const isTyping = useIsTyping(isFocused);
  const bottomInsetStyle = useBottomInsetStyle();
  const isDisabled = isSending || !comment.trim();
  return (
    <View style={themed("bar", isTyping ? main.barAboveKeyboard : bottomInsetStyle)}>
      <TextInput
        aria-label="Comment"
        autoFocus={shouldAutoFocus}
        multiline
        numberOfLines={getMaxLines(comment)}
        onBlur={focusState.setClosed}
        onChangeText={onChangeComment}
        onFocus={() => {
          focusState.setOpen();
          onFocus();
        }}
        placeholder="Add a comment..."
        setRef={inputRef}
        style={main.field}
        value={comment}
      />
      <Touchable disabled={isDisabled} hitSlop={{ bottom: 14, left: 8, right: 16, top: 14 }} onPress={onSend}>
        <Text size="body1" style={themed(["send", isDisabled && "sendDisabled"])}>
          SEND
        </Text>
      </Touchable>
    </View>
  );
};
