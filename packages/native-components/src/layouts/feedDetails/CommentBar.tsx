import { useIsOpen } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Text } from "../../components/text";
import { TextInput } from "../../components/textInput";
import { Touchable } from "../../components/touchable";
import { useTheme } from "../../hooks/useTheme";
import { bottomPadding } from "../../utilities/safeArea";
import { getThemeStyles } from "../../utilities/theme";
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
  const theme = useTheme();
  const [isFocused, focus] = useIsOpen(false);
  const restingStyle = { paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) };
  const isDisabled = isSending || !comment.trim();
  return (
    <View
      style={getThemeStyles({
        styleKeys: "bar",
        stylesheets,
        theme,
        custom: isFocused ? main.barFocused : restingStyle,
      })}
    >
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
        <Text
          size="body1"
          style={getThemeStyles({
            styleKeys: ["send", isDisabled && "sendDisabled"],
            stylesheets,
            theme,
          })}
        >
          SEND
        </Text>
      </Touchable>
    </View>
  );
};
