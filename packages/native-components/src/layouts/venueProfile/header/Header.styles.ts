/*
 * Styles for the header, which lies over the photos. Its top isn't set here, because it depends on
 * the safe area insets. The buttons are 40 wide and high with a radius of 20, which makes them
 * circles.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  actions: { flexDirection: "row", gap: SCREEN_PADDING / 2 },
  button: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: 20,
    height: 40,
    justifyContent: "center",
    width: 40,
  },
  header: {
    flexDirection: "row",
    justifyContent: "space-between",
    left: SCREEN_PADDING,
    position: "absolute",
    right: SCREEN_PADDING,
  },
  heart: { marginTop: 2 },
});
