import { View } from "react-native";
import { RadioRow } from "../../components/radioRow";
import { ScreenFrame } from "../../components/screenFrame";

type PrivacySettingsProps = {
  /** Undefined until the user has loaded. */
  isPrivate: boolean | null | undefined;
  onChange: (isPrivate: boolean) => void;
};

const TITLE = "Privacy Settings";

export const PrivacySettings = ({ isPrivate, onChange }: PrivacySettingsProps) => (
  <ScreenFrame backupRouteName="Settings" title={TITLE}>
    <View aria-label={TITLE} role="radiogroup">
      <RadioRow
        description="Anyone on Quorvale can search for and view your full profile information and see your Checkin In activity."
        isSelected={isPrivate === false}
        label="Public"
        onPress={() => onChange(false)}
      />
      <RadioRow
        description="Only friends can view your full profile information and view your Check In activity. Anyone can search for and view your basic profile information."
        isSelected={isPrivate === true}
        label="Private"
        onPress={() => onChange(true)}
      />
    </View>
  </ScreenFrame>
);
