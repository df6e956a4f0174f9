import { View } from "react-native";
import { RadioRow } from ".";

const onPress = () => {};

export const isFullWidth = true;

export const states = {
  short: (
    <View role="radiogroup">
      <RadioRow isSelected label="Dark" onPress={onPress} />
      <RadioRow isSelected={false} label="Light" onPress={onPress} />
      <RadioRow isDimmed isSelected={false} label="Not open yet" />
    </View>
  ),
  "with descriptions": (
    <View role="radiogroup">
      <RadioRow description="Visible to everyone" isSelected={false} label="Public" onPress={onPress} />
      <RadioRow
        description="Visible only to people with a direct link, which is a text that takes more than one line here"
        isSelected
        label="Unlisted"
        onPress={onPress}
      />
    </View>
  ),
};
