/*
 * Holds the styles of the plan page. They are fixed except for the perks, whose font size and
 * padding are chosen from the screen height once, when the module loads.
 */
import { StyleSheet } from "react-native";
import { SCREEN_HEIGHT, SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  content: { alignItems: "center", flexGrow: 1, paddingHorizontal: SCREEN_PADDING, paddingTop: 8 },
  description: { marginTop: 8, textAlign: "center" },
  ending: { marginBottom: 16, textAlign: "center" },
  faded: { marginBottom: 8, opacity: 0.5 },
  link: { textDecorationLine: "underline" },
  perks: { marginVertical: 24 },
  price: { marginTop: 12 },
  terms: { marginTop: 16, maxWidth: 320, opacity: 0.6, textAlign: "center" },
});

/** Makes the list of perks more compact on short screens. */
const getPerkStyle = (screenHeight: number) => {
  // Both limits are exclusive: a height of 599 gives font size 12, 600 gives 14, and 700 already
  // gives 18.
  if (screenHeight < 600) return { fontSize: 12, paddingVertical: 3 };
  return screenHeight < 700 ? { fontSize: 14, paddingVertical: 5 } : { fontSize: 18, paddingVertical: 10 };
};

/**
 * `as const` keeps "center" as a literal type, which React Native's text styles require.
 */
export const perkStyle = { ...getPerkStyle(SCREEN_HEIGHT), textAlign: "center" } as const;
