import { View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";

type InstructorEventPublicSettingsProps = {
  id?: number;
  /** Undefined until the class has loaded. */
  isVideoPublic?: boolean | null;
  onChange: (isVideoPublic: boolean) => void;
};

const TITLE = "Event Visibility";

export const InstructorEventPublicSettings = ({
  id,
  isVideoPublic,
  onChange,
}: InstructorEventPublicSettingsProps) => (
  <ScreenFrame
    backupParams={{ id }}
    backupRouteName={id == null ? "CreateClassSchedule" : "EventProfile"}
    title={TITLE}
  >
    <View aria-label={TITLE} role="radiogroup">
      <RadioRow
        description="Visible to everyone"
        isSelected={isVideoPublic === true}
        label="Public"
        onPress={() => onChange(true)}
      />
      <RadioRow
        description="Visible only to people with a direct link"
        isSelected={isVideoPublic === false}
        label="Unlisted"
        onPress={() => onChange(false)}
      />
    </View>
  </ScreenFrame>
);
