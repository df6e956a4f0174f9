import { View } from "react-native";
import { ChoiceRow } from "../../components/choiceRow";
import { ScreenFrame } from "../../components/screenFrame";
import type { Navigation } from "../../utilities/navigation";

type PrivacySettingsProps = {
  isPrivate: boolean;
  markPrivate: () => void;
  markPublic: () => void;
  navigation: Navigation;
};

const TITLE = "Privacy Settings";

export const PrivacySettings = ({ isPrivate, markPrivate, markPublic, navigation }: PrivacySettingsProps) => (
  <ScreenFrame backupRouteName="Settings" navigation={navigation} title={TITLE}>
    <View aria-label={TITLE} role="radiogroup">
      <ChoiceRow
        description="Anyone on Quorvale can search for and view your full profile information and see your Checkin In activity."
        isSelected={!isPrivate}
        label="Public"
        onPress={markPublic}
      />
      <ChoiceRow
        description="Only friends can view your full profile information and view your Check In activity. Anyone can search for and view your basic profile information."
        isSelected={isPrivate}
        label="Private"
        onPress={markPrivate}
      />
    </View>
  </ScreenFrame>
);
