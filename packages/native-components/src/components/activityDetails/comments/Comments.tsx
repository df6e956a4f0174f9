/*
 * Draws the comment field in a frame with a back button and "DONE". The text lives in the parent,
 * which gets each edit through `onChange` and passes the new value back.
 */
import { KeyboardForm } from "@quorvale/device";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { ScreenFrame } from "../../screenFrame";
import { TextInput } from "../../textInput";

export const COMMENT_PLACEHOLDER = "Post a new PR? Feeling stronger? Leave your notes and comments here...";

const styles = StyleSheet.create({
  commentInput: { fontSize: 18, lineHeight: 24, minHeight: 200 },
  content: { padding: SCREEN_PADDING },
});

type CommentsProps = {
  comment: string;
  /**
   * Locks the field and "DONE", so the text can't change while it is being sent.
   */
  isSaving: boolean;
  /**
   * Runs for both the back button and "DONE", so neither way out skips what the parent does on
   * leaving.
   */
  onBack: () => void;
  onChange: (comment: string) => void;
};

export const Comments = ({ comment, isSaving, onBack, onChange }: CommentsProps) => (
  <ScreenFrame onPressBack={onBack} onPressRight={onBack} right="DONE" rightIsDisabled={isSaving}>
    <KeyboardForm contentContainerStyle={styles.content}>
      <TextInput
        aria-label="Comments"
        autoFocus
        editable={!isSaving}
        multiline
        onChangeText={onChange}
        placeholder={COMMENT_PLACEHOLDER}
        style={styles.commentInput}
        value={comment}
      />
    </KeyboardForm>
  </ScreenFrame>
);
