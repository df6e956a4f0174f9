import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { IMAGE_SIZE } from "./ClassInstanceCard.utils";

const CORNER = 4;
const TAG_INSET = 6;

export const stylesheets = createStylesheets({
  template: {
    dot: { backgroundColor: "text" },
    tag: { backgroundColor: "background" },
  },
  main: {
    cancelled: { color: "#EB3A3F", fontSize: 12 },
    column: { flex: 1 },
    detail: { fontSize: 12, opacity: 0.5 },
    dot: { borderRadius: 1.5, height: 3, opacity: 0.6, width: 3 },
    link: { color: colors.blue[900], fontSize: 12 },
    links: { alignItems: "center", flexDirection: "row", gap: 8, paddingVertical: 4 },
    name: { fontSize: 14 },
    picture: {
      backgroundColor: "#E8E8E8",
      borderRadius: CORNER,
      height: IMAGE_SIZE,
      overflow: "hidden",
      width: IMAGE_SIZE,
    },
    row: { alignItems: "center", flexDirection: "row", gap: 14, padding: SCREEN_PADDING },
    struck: { textDecorationLine: "line-through" },
    tag: {
      alignItems: "center",
      borderRadius: CORNER,
      flexDirection: "row",
      gap: 3,
      left: TAG_INSET,
      paddingHorizontal: 4,
      position: "absolute",
      top: TAG_INSET,
    },
    tagText: { fontSize: 10 },
    texts: { gap: 4 },
    time: { fontSize: 12 },
    timeRow: { alignItems: "center", flexDirection: "row" },
  },
});
