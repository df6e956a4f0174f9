/*
 * Styles of the camera screen, with white controls at the bottom of a black container.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

/**
 * The shutter is a disc inside a ring. The ring measures 66 + 2 × 7 + 2 × 1 = 82 points, so its
 * radius of 77 is more than the 41 needed for a circle.
 */
export const styles = StyleSheet.create({
  camera: { alignItems: "center", flex: 1, justifyContent: "flex-end" },
  // White in both themes, because the text lies on the camera picture.
  cancelText: { color: colors.white[900], fontSize: 20, lineHeight: 77, textAlign: "center" },
  disc: { backgroundColor: colors.white[900], borderRadius: 33, height: 66, width: 66 },
  footer: { alignItems: "center", flexDirection: "row", marginBottom: 24, width: "100%" },
  ring: { borderColor: colors.white[900], borderRadius: 77, borderWidth: 1, padding: 7 },
  side: { alignItems: "center", flex: 1 },
  container: { backgroundColor: colors.black[900], flex: 1 },
});
