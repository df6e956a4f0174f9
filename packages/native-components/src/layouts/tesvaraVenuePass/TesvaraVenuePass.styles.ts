/*
 * Holds the hero height and the styles of the venue pass screen. `template` names its color by a
 * theme key and is resolved through `useThemeStyles`, while the screen reads the fixed values in
 * `main` directly.
 */
import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const HERO_HEIGHT = 340;

/**
 * React Native counts padding as part of the width. The `maxWidth` of `description` therefore adds
 * both side paddings, which leaves up to 340 for the text itself.
 */
export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "contentBackground" } },
  main: {
    back: { left: SCREEN_PADDING, position: "absolute" },
    content: { alignItems: "center" },
    currentPlan: { paddingHorizontal: 0, width: 200 },
    description: {
      lineHeight: 20,
      marginTop: 16,
      maxWidth: 340 + SCREEN_PADDING * 2,
      opacity: 0.5,
      paddingHorizontal: SCREEN_PADDING,
      textAlign: "center",
    },
    ends: { color: "#EB3A3F" },
    explore: { marginVertical: 24 },
    otherPlan: { marginBottom: 24, textAlign: "center" },
    perks: { gap: 8, marginTop: 16 },
    price: { color: colors.pink[600], marginTop: 8 },
    purchase: { alignSelf: "stretch", paddingHorizontal: SCREEN_PADDING },
    renewal: { marginTop: 12 },
    screen: { flex: 1 },
    terms: { alignSelf: "center", marginVertical: 24, maxWidth: 320, opacity: 0.5, textAlign: "center" },
    title: { marginTop: 24, paddingHorizontal: SCREEN_PADDING, textAlign: "center" },
  },
});
