import { KeyboardSpacer } from "@quorvale/device";
import { type ComponentRef, useRef } from "react";
import { ScrollView, type TextInput, View } from "react-native";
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
  /** Absent until it is known. */
  entry: FeedEntry | undefined;
  hasFailed: boolean;
  isLoading: boolean;
  /** Takes what is to be done once the comment is there. */
  onSend: (onSent: () => void) => void;
};

/** By then the new comment is drawn. */
const RENDER_DELAY_MS = 50;

/** One entry of the feed with all that was said to it. */
export const FeedDetails = ({ entry, hasFailed, isLoading, onSend, ...barProps }: FeedDetailsProps) => {
  const themed = useThemeStyles(stylesheets);
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrollToEnd = (animated: boolean) => scrollRef.current?.scrollToEnd({ animated });
  return (
    <ScreenFrame backupRouteName="Explore">
      <View style={themed("entry")}>
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            // The keyboard takes its room from what is read.
            onLayout={() => inputRef.current?.isFocused() && scrollToEnd(false)}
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
