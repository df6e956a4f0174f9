import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const HEIGHT = 108;
const LIVE_STREAM_RED = "#EB3A3F";

export const CORNER_RADIUS = 12;

export const stylesheets = createStylesheets({
  template: {
    detail: { color: "components.classCard.nameText" },
    photoBox: { backgroundColor: "border" },
    time: { color: "text" },
    timeAlert: { color: LIVE_STREAM_RED },
  },
  main: {
    card: { flexDirection: "row", maxHeight: HEIGHT, overflow: "hidden" },
    column: { flex: 1, justifyContent: "space-between", marginLeft: 12 },
    detail: { flexShrink: 1 },
    detailPicture: { marginRight: 5 },
    detailRow: { alignItems: "center", flexDirection: "row" },
    nameCancelled: { textDecorationLine: "line-through" },
    photoBox: { borderRadius: CORNER_RADIUS, height: HEIGHT, width: HEIGHT },
    staffCircle: {
      alignItems: "center",
      backgroundColor: colors.blue[900],
      borderRadius: 7,
      height: 14,
      justifyContent: "center",
      width: 14,
    },
    tag: {
      alignItems: "center",
      backgroundColor: colors.white[900],
      borderBottomRightRadius: CORNER_RADIUS,
      borderTopLeftRadius: CORNER_RADIUS,
      flexDirection: "row",
      height: 24,
      left: 0,
      paddingHorizontal: 8,
      position: "absolute",
      top: 0,
    },
    tagLive: { backgroundColor: LIVE_STREAM_RED },
    tagText: { color: colors.white[900], marginLeft: 4 },
  },
});
