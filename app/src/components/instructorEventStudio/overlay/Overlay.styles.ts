import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const WHITE = "#FFFFFF";
const SIDE_WIDTH = 40;
export const ICON_SIZE = 24;
const MAIN_BUTTON_SIZE = 64;

const mainButtonShape = {
  alignItems: "center",
  borderRadius: MAIN_BUTTON_SIZE / 2,
  height: MAIN_BUTTON_SIZE,
  justifyContent: "center",
  width: MAIN_BUTTON_SIZE,
} as const;

/** These colors are the same in both themes, because the controls lie on top of the camera preview. */
export const styles = StyleSheet.create({
  back: { left: 0, padding: 16, position: "absolute" },
  banner: { alignItems: "center", gap: 12, marginTop: 12, maxWidth: 240 },
  bannerButtonText: { color: "#000000" },
  center: { alignItems: "center", flex: 1 },
  // The chat is as wide as its container, so the container has a fixed width.
  comments: { width: 261 },
  controls: { flexDirection: "row" },
  iconButton: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: 22,
    height: 44,
    justifyContent: "center",
    width: 44,
  },
  loading: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
  loadingButtons: { alignItems: "center", flexDirection: "row", gap: 12, marginTop: 20 },
  mainButton: { ...mainButtonShape, backgroundColor: colors.pink[600] },
  mainButtonLive: { ...mainButtonShape, backgroundColor: WHITE },
  mainText: { color: WHITE, fontSize: 14, fontWeight: "700", lineHeight: 17 },
  middle: { flex: 1, flexDirection: "row", padding: 16 },
  mirrored: { transform: [{ scaleX: -1 }] },
  reason: { marginHorizontal: 40, marginTop: 8 },
  side: { width: SIDE_WIDTH },
  stop: { backgroundColor: colors.pink[600], borderRadius: 6, height: 26, width: 26 },
  tools: {
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  turnPhone: {
    alignItems: "center",
    backgroundColor: "rgba(0, 0, 0, 0.8)",
    justifyContent: "center",
  },
  // Rotates the text for users who hold the phone upright. The screen itself stays in landscape.
  turnPhoneText: { alignItems: "center", gap: 20, transform: [{ rotate: "-90deg" }] },
  // Rotates the text for users who hold the phone in the landscape orientation that Android's lock excludes.
  upsideDown: { transform: [{ rotate: "180deg" }] },
  whiteText: { color: WHITE, fontSize: 16, textAlign: "center" },
});
