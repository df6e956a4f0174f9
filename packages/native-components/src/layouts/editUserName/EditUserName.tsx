/*
 * Draws the form for a member's first and last name. Both inputs are controlled: their text comes
 * from the props, and each reports changes through its own callback, so the parent must pass the
 * new value back for typing to show. Autocorrection is off because it would alter names.
 */
import { AsyncContent } from "../../components/asyncContent";
import { LabeledRow } from "../../components/labeledRow";
import { ScreenFrame } from "../../components/screenFrame";
import { TextInput } from "../../components/textInput";

type EditUserNameProps = {
  /**
   * Decides alone whether Save is enabled; isSaving isn't combined with it here, so the parent has
   * to account for a running save.
   */
  canSave: boolean;
  firstname: string;
  /** Whether the stored name couldn't be loaded. */
  hasFailed: boolean;
  /**
   * Disables Cancel while a save is in progress.
   */
  isSaving: boolean;
  lastname: string;
  onCancel: () => void;
  onChangeFirstname: (firstname: string) => void;
  onChangeLastname: (lastname: string) => void;
  onSave: () => void;
};

const input = { fontSize: 14, minHeight: 51 };

export const EditUserName = ({
  canSave,
  firstname,
  hasFailed,
  isSaving,
  lastname,
  onCancel,
  onChangeFirstname,
  onChangeLastname,
  onSave,
}: EditUserNameProps) => (
  <ScreenFrame
    left="Cancel"
    leftIsDisabled={isSaving}
    onPressLeft={onCancel}
    onPressRight={onSave}
    right="Save"
    rightIsDisabled={!canSave}
    title="Edit Profile"
  >
    <AsyncContent hasFailed={hasFailed}>
      <LabeledRow label="First Name">
        <TextInput
          aria-label="First Name"
          autoCorrect={false}
          onChangeText={onChangeFirstname}
          style={input}
          value={firstname}
        />
      </LabeledRow>
      <LabeledRow label="Last Name">
        <TextInput
          aria-label="Last Name"
          autoCorrect={false}
          onChangeText={onChangeLastname}
          style={input}
          value={lastname}
        />
      </LabeledRow>
    </AsyncContent>
  </ScreenFrame>
);
