import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

const AVATAR_SIZE = 40;
const MARGIN = 3;
const VISITOR_WIDTH = AVATAR_SIZE + 12;

/** The width that each visitor takes up in the row. */
export const VISITOR_OUTER_WIDTH = VISITOR_WIDTH + 2 * MARGIN;

export const styles = StyleSheet.create({
  link: { marginTop: 30 },
  loading: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  loadingAvatar: { borderRadius: AVATAR_SIZE / 2, height: AVATAR_SIZE, width: AVATAR_SIZE },
  loadingLink: { alignSelf: "center", height: 10, marginBottom: 13, marginTop: 30, width: 76 },
  loadingName: { height: 10, marginTop: 6 },
  loadingTitle: { height: 15, marginBottom: 32, marginTop: 6, width: 106 },
  loadingVisitor: { alignItems: "center", width: VISITOR_OUTER_WIDTH },
  name: { fontSize: 10, marginTop: 6 },
  remaining: {
    alignItems: "center",
    backgroundColor: "rgba(255, 255, 255, 0.25)",
    borderRadius: AVATAR_SIZE / 2,
    height: AVATAR_SIZE,
    justifyContent: "center",
    marginLeft: 9,
    width: AVATAR_SIZE,
  },
  remainingText: { fontSize: 14 },
  row: { flexDirection: "row", marginLeft: -4 },
  title: { maxWidth: "50%" },
  visitor: { alignItems: "center", marginHorizontal: MARGIN, width: VISITOR_WIDTH },
});
