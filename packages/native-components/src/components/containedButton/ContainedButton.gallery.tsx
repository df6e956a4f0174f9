/*
 * Samples of the filled button in its colors, icon positions, condensed size, disabled and loading
 * states, and with a long label. None of them sets `onPress`, so they show looks and not behavior.
 */
import { View } from "react-native";
import { ContainedButton } from ".";

/**
 * Buttons that don't fit continue on the next line, and `flex-start` keeps them from stretching to
 * the height of the tallest one.
 */
const row = { alignItems: "flex-start", flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;

/**
 * The color samples come from `COLORS`, so a color added there appears without a new entry. The
 * loading sample looks like an ordinary button, because `isLoading` only blocks presses.
 */
export const states = {
  colors: (
    <View style={row}>
      {Object.values(ContainedButton.COLORS).map((color) => (
        <ContainedButton color={color} key={color}>
          {color.toLowerCase()}
        </ContainedButton>
      ))}
    </View>
  ),
  "with icons": (
    <View style={row}>
      <ContainedButton icon="heart" iconType="LEADING">
        Follow
      </ContainedButton>
      <ContainedButton icon="share" iconType="TRAILING">
        Share
      </ContainedButton>
      <ContainedButton icon="heart" iconType="CENTERED">
        Follow
      </ContainedButton>
    </View>
  ),
  condensed: (
    <View style={row}>
      <ContainedButton icon="heart" iconType="LEADING" size="CONDENSED">
        Follow
      </ContainedButton>
      <ContainedButton color="GRAY" icon="heart" iconType="CENTERED" size="CONDENSED">
        Follow
      </ContainedButton>
    </View>
  ),
  "side by side, disabled and loading": (
    <View style={row}>
      <ContainedButton icon="heart" iconType="LEADING" isDisabled isFullWidth>
        Disabled
      </ContainedButton>
      <ContainedButton isFullWidth isLoading>
        Loading
      </ContainedButton>
    </View>
  ),
  "with a long label": (
    <ContainedButton icon="heart" iconType="LEADING">
      Follow everyone who was here this morning
    </ContainedButton>
  ),
};
