/*
 * Sample states of the icons: all of them at the default size, and a few in other colors and
 * sizes.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { Icon, type IconName } from ".";

/**
 * Read from the icon set itself, so a new icon shows up here without a change.
 */
const NAMES = Object.values<IconName>(Icon.NAMES);

/**
 * The crown is given blue but keeps its own pink and yellow, while the logo has no color and takes
 * the theme's text color.
 */
export const states = {
  "all names": (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 12 }}>
      {NAMES.map((name) => (
        <Icon key={name} name={name} />
      ))}
    </View>
  ),
  "color and size": (
    <View style={{ alignItems: "center", flexDirection: "row", gap: 12 }}>
      <Icon color={colors.pink[600]} height={12} name="heart" width={12} />
      <Icon color={colors.pink[600]} name="heart" />
      <Icon color={colors.pink[600]} height={60} name="heart" width={60} />
      <Icon color={colors.blue[900]} height={60} name="crownColored" width={60} />
      <Icon height={60} name="logo" width={60} />
    </View>
  ),
};
