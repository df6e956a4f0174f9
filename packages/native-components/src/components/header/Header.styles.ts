import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

/** A title leaves this much to each side, where a round button or a short word stands. */
const SIDE_WIDTH = SCREEN_PADDING + 40 + 8;

export const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: 66,
    paddingHorizontal: SCREEN_PADDING,
    paddingVertical: 13,
    width: "100%",
  },
  title: {
    alignItems: "center",
    bottom: 0,
    justifyContent: "center",
    left: 0,
    position: "absolute",
    right: 0,
    top: 6,
  },
  titleText: { fontSize: 18, paddingHorizontal: SIDE_WIDTH, textAlign: "center" },
  section: { alignItems: "flex-start", flex: 1, justifyContent: "center", pointerEvents: "box-none" },
  sectionRight: { alignItems: "flex-end" },
  sectionText: { fontSize: 14, marginTop: 3 },
  sectionTextRight: { textAlign: "right" },
  sectionTextDisabled: { opacity: 0.25 },
});
