import { KeyboardSpacer, useIsTyping } from "@quorvale/device";
import { type ComponentRef, useRef } from "react";
import { ScrollView, type TextInputInstance, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { type FeedEntry, FeedItem } from "../../components/feedItem";
import { ScreenFrame } from "../../components/screenFrame";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateFocus } from "../../utilities/handlers";
import { CommentBar, type CommentBarProps } from "./CommentBar";
import { stylesheets } from "./FeedDetails.styles";

type FeedDetailsProps = Pick<
  CommentBarProps,
  "comment" | "shouldAutoFocus" | "isSending" | "onChangeComment"
> & {
  /** Undefined until the entry has loaded. */
  entry: FeedEntry | undefined;
  hasFailed: boolean;
  isLoading: boolean;
  /** Sends the comment, and calls `onSent` once the server has saved it. */
  onSend: (onSent: () => void) => void;
};

/** How long to wait for the new comment to render before scrolling to it. */
const RENDER_DELAY_MS = 50;

/** An entry of the feed with its comments. */
export const FeedDetails = ({ entry, hasFailed, isLoading, onSend, ...barProps }: FeedDetailsProps) => {
  const themed = useThemeStyles(stylesheets);
  const inputRef = useRef<TextInputInstance>(null);
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const listHeight = useRef(Number.POSITIVE_INFINITY);
  const isKeyboardOpen = useIsTyping(true);
  const scrollToEnd = (animated: boolean) => scrollRef.current?.scrollToEnd({ animated });
  return (
    <ScreenFrame backupRouteName="Explore">
      <View style={themed("entry")}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            // Keeps the latest comments visible when the keyboard opens, which shrinks the list. When the
            // keyboard closes, the list must not scroll, so both checks are necessary. First, the list grows,
            // perhaps while `isKeyboardOpen` is still true. Then, it shrinks a little, because the comment
            // bar makes room for Android's navigation bar.
            onLayout={({ nativeEvent: { layout } }) => {
              const hasShrunk = layout.height < listHeight.current;
              listHeight.current = layout.height;
              if (hasShrunk && isKeyboardOpen && inputRef.current?.isFocused()) scrollToEnd(false);
            }}
            ref={scrollRef}
          >
            {entry && (
              <FeedItem isDetailsScreen item={entry} onAddComment={() => generateFocus(inputRef)()} />
            )}
          </ScrollView>
        </AsyncContent>
      </View>
      <CommentBar
        {...barProps}
        inputRef={inputRef}
        onFocus={() => scrollToEnd(false)}
        onSend={() => onSend(() => setTimeout(() => scrollToEnd(true), RENDER_DELAY_MS))}
      />
      <KeyboardSpacer />
    </ScreenFrame>
  );
};
