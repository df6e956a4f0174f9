import { View } from "react-native";
import { ContainedButton } from "../containedButton";
import { OutlinedButton } from ".";

const row = { alignItems: "flex-start", flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;

export const states = {
  colors: (
    <View style={row}>
      {Object.values(OutlinedButton.COLORS).map((color) => (
        <OutlinedButton color={color} key={color}>
          {color.toLowerCase()}
        </OutlinedButton>
      ))}
    </View>
  ),
  "with icons": (
    <View style={row}>
      <OutlinedButton icon="heartOutlined" iconType="LEADING">
        Follow
      </OutlinedButton>
      <OutlinedButton icon="share" iconType="TRAILING" size="CONDENSED">
        Share
      </OutlinedButton>
      <OutlinedButton icon="heartOutlined" iconType="CENTERED">
        Follow
      </OutlinedButton>
      <OutlinedButton icon="heartOutlined" iconType="CENTERED" size="CONDENSED">
        Follow
      </OutlinedButton>
    </View>
  ),
  "disabled, beside a filled one": (
    <View style={row}>
      <OutlinedButton icon="heart" iconType="LEADING" isDisabled isFullWidth>
        Disabled
      </OutlinedButton>
      <ContainedButton isFullWidth>Confirm</ContainedButton>
    </View>
  ),
  "with a long label": (
    <OutlinedButton icon="share" iconType="TRAILING">
      Share this class with everyone you know
    </OutlinedButton>
  ),
};
