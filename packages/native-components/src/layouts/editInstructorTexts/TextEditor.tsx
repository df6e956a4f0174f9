import { AsyncContent } from "../../components/asyncContent";
import { LabeledRow } from "../../components/labeledRow";
import { ScreenFrame } from "../../components/screenFrame";
import { TextInput } from "../../components/textInput";

type TextEditorProps = {
  canSave: boolean;
  /** Whether the stored text couldn't be loaded. */
  hasFailed: boolean;
  isSaving: boolean;
  label: string;
  /** The number of lines to which the field can grow. Undefined for a single line. */
  numberOfLines?: number;
  onCancel: () => void;
  onChange: (text: string) => void;
  onSave: () => void;
  title: string;
  value: string;
};

const input = { fontSize: 14, lineHeight: 20, minHeight: 51, opacity: 0.8, paddingVertical: 15 };

/** The form for one text of an instructor's profile. */
export const TextEditor = ({
  canSave,
  hasFailed,
  isSaving,
  label,
  numberOfLines,
  onCancel,
  onChange,
  onSave,
  title,
  value,
}: TextEditorProps) => (
  <ScreenFrame
    left="Cancel"
    leftIsDisabled={isSaving}
    onPressLeft={onCancel}
    onPressRight={onSave}
    right="Save"
    rightIsDisabled={!canSave}
    title={title}
  >
    <AsyncContent hasFailed={hasFailed}>
      <LabeledRow label={label}>
        <TextInput
          aria-label={label}
          // Single-line fields hold user names, which autocorrection would change.
          autoCorrect={numberOfLines !== undefined}
          multiline={numberOfLines !== undefined}
          numberOfLines={numberOfLines}
          onChangeText={onChange}
          style={input}
          value={value}
        />
      </LabeledRow>
    </AsyncContent>
  </ScreenFrame>
);
