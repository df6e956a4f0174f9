/*
 * Styles for the frame of a step: a centered column that fills a narrow screen and stops growing
 * at a width of 480.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  content: {
    alignSelf: "center",
    maxWidth: 480,
    paddingHorizontal: SCREEN_PADDING,
    paddingTop: 16,
    width: "100%",
  },
  subtitle: {
    alignSelf: "center",
    fontSize: 14,
    lineHeight: 18,
    marginBottom: 24,
    marginTop: 8,
    maxWidth: 289,
    opacity: 0.6,
    textAlign: "center",
  },
  title: { fontSize: 24, lineHeight: 30, textAlign: "center" },
});
