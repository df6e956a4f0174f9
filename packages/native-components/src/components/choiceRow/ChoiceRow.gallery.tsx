import { View } from "react-native";
import { ChoiceRow } from ".";

const onPress = () => {};

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = {
  short: (
    <View role="radiogroup">
      <ChoiceRow isSelected label="Dark" onPress={onPress} />
      <ChoiceRow isSelected={false} label="Light" onPress={onPress} />
      <ChoiceRow isDimmed isSelected={false} label="Not open yet" />
    </View>
  ),
  "with descriptions": (
    <View role="radiogroup">
      <ChoiceRow description="Visible to everyone" isSelected={false} label="Public" onPress={onPress} />
      <ChoiceRow
        description="Visible only to people with a direct link, which is a text that takes more than one line here"
        isSelected
        label="Unlisted"
        onPress={onPress}
      />
    </View>
  ),
};
