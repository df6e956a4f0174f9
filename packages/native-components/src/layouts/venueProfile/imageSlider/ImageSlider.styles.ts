/*
 * Styles for the photo slider and its position label. The height is a separate export, because the
 * height of a photo is calculated from it.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const HEIGHT = 275;

/**
 * The label ignores pointer events, so that a swipe that starts on it still reaches the photos.
 */
export const styles = StyleSheet.create({
  label: {
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: 12,
    bottom: SCREEN_PADDING,
    height: 25,
    justifyContent: "center",
    paddingHorizontal: 12,
    pointerEvents: "none",
    position: "absolute",
    right: SCREEN_PADDING,
  },
  labelText: { color: colors.white[900], fontSize: 12 },
  photo: { flex: 1 },
  slider: { height: HEIGHT },
});
