import { FirstAnswer } from "../../components/firstAnswer";
import { LabeledRow } from "../../components/labeledRow";
import { ScreenFrame } from "../../components/screenFrame";
import { TextInput } from "../../components/textInput";
import { generateBack, type Navigation } from "../../utilities/navigation";

type EditUserNameProps = {
  canSave: boolean;
  firstname: string;
  /** Whether the stored name couldn't be loaded. */
  hasFailed: boolean;
  lastname: string;
  navigation: Navigation;
  onChangeFirstname: (firstname: string) => void;
  onChangeLastname: (lastname: string) => void;
  onSave: () => void;
};

const input = { fontSize: 14, minHeight: 51 };

export const EditUserName = ({
  canSave,
  firstname,
  hasFailed,
  lastname,
  navigation,
  onChangeFirstname,
  onChangeLastname,
  onSave,
}: EditUserNameProps) => (
  <ScreenFrame
    left="Cancel"
    onPressLeft={generateBack({ backupRouteName: "Settings", navigation })}
    onPressRight={onSave}
    right="Save"
    rightIsDisabled={!canSave}
    title="Edit Profile"
  >
    <FirstAnswer hasFailed={hasFailed}>
      <LabeledRow label="First Name">
        <TextInput aria-label="First Name" onChangeText={onChangeFirstname} style={input} value={firstname} />
      </LabeledRow>
      <LabeledRow label="Last Name">
        <TextInput aria-label="Last Name" onChangeText={onChangeLastname} style={input} value={lastname} />
      </LabeledRow>
    </FirstAnswer>
  </ScreenFrame>
);
