import { useIsOpen } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { Touchable } from "../../components/touchable";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./FeedDetails.styles";

export type CommentBarProps = {
  comment: string;
  inputRef: ComponentProps<typeof TextInput>["setRef"];
  /** Whether the member came to write. */
  isFocusedFirst: boolean;
  isSending: boolean;
  onChangeComment: (comment: string) => void;
  onFocus: () => void;
  onSend: () => void;
};

const { main } = stylesheets;

/** Where a comment on the entry is written and sent. */
export const CommentBar = ({
  comment,
  inputRef,
  isFocusedFirst,
  isSending,
  onChangeComment,
  onFocus,
  onSend,
}: CommentBarProps) => {
  const themed = useThemeStyles(stylesheets);
  const [isFocused, focus] = useIsOpen(false);
  const restingStyle = useBottomInsetStyle();
  const isDisabled = isSending || !comment.trim();
  return (
    <View style={themed("bar", isFocused ? main.barFocused : restingStyle)}>
      <TextInput
        aria-label="Comment"
        autoFocus={isFocusedFirst}
        multiline
        numberOfLines={4}
        onBlur={focus.setClosed}
        onChangeText={onChangeComment}
        onFocus={() => {
          focus.setOpen();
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
