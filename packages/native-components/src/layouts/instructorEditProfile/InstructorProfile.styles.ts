/*
 * Holds the styles of the profile form. Those of the photo's circle are kept apart because its
 * background comes from the theme.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { createStylesheets } from "../../utilities/theme";

/**
 * Sets the circle's diameter, the image's size and the size requested in the photo's URL, so the
 * three stay equal. The corner radius is half of it: 60 for 120.
 */
export const PHOTO_SIZE = 120;

export const styles = StyleSheet.create({
  changePhoto: { color: colors.blue[900], fontSize: 12, marginTop: 12, textAlign: "center" },
  fieldTitle: { color: colors.blue[600], fontSize: 14 },
  linkRow: { alignItems: "center", flexDirection: "row", gap: 12 },
  linkText: { flex: 1 },
  photo: { alignItems: "center", paddingVertical: 24 },
  privateValue: { fontSize: 14, opacity: 0.5 },
  value: { fontSize: 14, lineHeight: 20, paddingVertical: 16 },
});

export const photoStylesheets = createStylesheets({
  template: { circle: { backgroundColor: "border" } },
  main: {
    circle: {
      alignItems: "center",
      borderRadius: PHOTO_SIZE / 2,
      height: PHOTO_SIZE,
      justifyContent: "center",
      overflow: "hidden",
      width: PHOTO_SIZE,
    },
    photo: { height: PHOTO_SIZE, width: PHOTO_SIZE },
  },
});
