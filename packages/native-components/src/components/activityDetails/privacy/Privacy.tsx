import { View } from "react-native";
import { RadioRow } from "../../radioRow";
import { ScreenFrame } from "../../screenFrame";

type PrivacyProps = { isPrivate: boolean; onBack: () => void; onChange: (isPrivate: boolean) => void };

export const getVisibilityText = (isPrivate: boolean): string =>
  isPrivate ? "Visible to Only Me" : "Visible to Others";

export const Privacy = ({ isPrivate, onBack, onChange }: PrivacyProps) => (
  <ScreenFrame onPressBack={onBack} title="Visibility">
    <View aria-label="Visibility" role="radiogroup">
      <RadioRow
        description="This will be visible in your feed and in your profile for others to see."
        isSelected={!isPrivate}
        label={getVisibilityText(false)}
        onPress={() => onChange(false)}
      />
      <RadioRow
        description="Only you can see this activity in your feed and on your profile."
        isSelected={isPrivate}
        label={getVisibilityText(true)}
        onPress={() => onChange(true)}
      />
    </View>
  </ScreenFrame>
);
