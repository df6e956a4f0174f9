import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

const BAR_HEIGHT = 24;

const CIRCLE_SIZE = 20;
const PINK = "#EB3A70";
const TRACK_HEIGHT = 4;
const TRACK_TOP = 14;

const track = { borderRadius: 2, height: TRACK_HEIGHT, position: "absolute", top: TRACK_TOP } as const;

/** The overlay looks the same in both themes, because it lies over a video. */
export const styles = StyleSheet.create({
  backButton: { marginLeft: -10 },
  backButtonLandscape: { marginLeft: 50 },
  airPlay: { height: 24, width: 24 },
  backDisc: { backgroundColor: "transparent", borderWidth: 0 },
  backIcon: { tintColor: "#FFFFFF" },
  bar: {
    flex: 1,
    height: BAR_HEIGHT,
    marginHorizontal: SCREEN_PADDING,
    // Without this, the browser would treat a drag to the right as a swipe back to the previous page.
    ...({ touchAction: "none" } as object),
  },
  bottomRow: { alignItems: "center", flexDirection: "row", paddingVertical: 18 },
  bottomRowLandscape: { paddingBottom: 42, paddingHorizontal: 60 },
  button: { alignItems: "center", justifyContent: "center" },
  buttonDisabled: { opacity: 0.4 },
  buttons: { alignItems: "center", flexDirection: "row", justifyContent: "center" },
  // The views inside the seek bar, such as this circle, must not receive touches. The position of a touch
  // would be relative to them instead of the bar.
  circle: {
    backgroundColor: PINK,
    borderRadius: CIRCLE_SIZE / 2,
    height: CIRCLE_SIZE,
    marginLeft: -CIRCLE_SIZE / 2,
    pointerEvents: "none",
    position: "absolute",
    top: TRACK_TOP + (TRACK_HEIGHT - CIRCLE_SIZE) / 2,
    width: CIRCLE_SIZE,
  },
  controls: { flex: 1, justifyContent: "space-between" },
  fill: { ...track, backgroundColor: PINK, pointerEvents: "none" },
  fullscreen: { paddingRight: SCREEN_PADDING },
  live: { alignItems: "center", flex: 1, flexDirection: "row", paddingLeft: SCREEN_PADDING },
  liveDot: { backgroundColor: "#EB3A3F", borderRadius: 6, height: 12, marginRight: 8, width: 12 },
  liveText: { color: "#FFFFFF", fontSize: 12 },
  mirrored: { transform: [{ scaleX: -1 }] },
  overlay: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
  progress: {
    alignItems: "center",
    flex: 1,
    flexDirection: "row",
    marginRight: 25,
    paddingLeft: SCREEN_PADDING,
  },
  // Leaves room for the phone's notch, like `backButtonLandscape`.
  rightLandscape: { marginRight: 50 },
  right: { alignItems: "center", flexDirection: "row", gap: SCREEN_PADDING },
  partStart: {
    backgroundColor: "#FFFFFF",
    borderRadius: 2,
    height: TRACK_HEIGHT,
    pointerEvents: "none",
    position: "absolute",
    top: TRACK_TOP,
    width: 4,
  },
  skipText: { bottom: "20%", color: "#FFFFFF", fontSize: 10, lineHeight: 12, position: "absolute" },
  time: { alignItems: "center", height: 22, justifyContent: "center", width: 36 },
  timeText: { color: "#FFFFFF", fontSize: 10 },
  timeWide: { width: 51 },
  title: { color: "#FFFFFF", fontSize: 14 },
  track: {
    ...track,
    backgroundColor: "rgba(255, 255, 255, 0.25)",
    left: 0,
    pointerEvents: "none",
    right: 0,
  },
  veil: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
});
