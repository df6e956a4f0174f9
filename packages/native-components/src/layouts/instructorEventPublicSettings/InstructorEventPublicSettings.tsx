import { View } from "react-native";
import { ChoiceRow } from "../../components/choiceRow";
import { ScreenFrame } from "../../components/screenFrame";
import type { Navigation } from "../../utilities/navigation";

type InstructorEventPublicSettingsProps = {
  id?: number;
  /** Absent until it is known. */
  isVideoPublic?: boolean | null;
  navigation: Navigation;
  onChange: (isVideoPublic: boolean) => void;
};

const TITLE = "Event Visibility";

export const InstructorEventPublicSettings = ({
  id,
  isVideoPublic,
  navigation,
  onChange,
}: InstructorEventPublicSettingsProps) => (
  <ScreenFrame
    backupParams={{ id }}
    backupRouteName={id == null ? "CreateClassSchedule" : "EventProfile"}
    navigation={navigation}
    title={TITLE}
  >
    <View aria-label={TITLE} role="radiogroup">
      <ChoiceRow
        description="Visible to everyone"
        isSelected={isVideoPublic === true}
        label="Public"
        onPress={() => onChange(true)}
      />
      <ChoiceRow
        description="Visible only to people with a direct link"
        isSelected={isVideoPublic === false}
        label="Unlisted"
        onPress={() => onChange(false)}
      />
    </View>
  </ScreenFrame>
);
