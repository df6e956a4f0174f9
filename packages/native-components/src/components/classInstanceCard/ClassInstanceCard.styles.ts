import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";
import { CORNER_RADIUS, cardStyles } from "./cardPicture";

const TAG_INSET = 6;

export const stylesheets = createStylesheets({
  template: {
    dot: { backgroundColor: "text" },
    tag: { backgroundColor: "background" },
  },
  main: {
    ...cardStyles,
    // In a narrow window, the share button wraps onto a line below the text.
    body: { alignItems: "center", columnGap: 14, flex: 1, flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
    cancelled: { color: "#EB3A3F", fontSize: 12 },
    // Wide enough for the date. Don't let this column shrink, or the share button wouldn't move to its own
    // line on phones.
    column: { flexBasis: 150, flexGrow: 1 },
    detail: { fontSize: 12, opacity: 0.5 },
    dot: { borderRadius: 1.5, height: 3, opacity: 0.6, width: 3 },
    link: { color: colors.blue[900], fontSize: 12 },
    links: { alignItems: "center", flexDirection: "row", gap: 8, paddingVertical: 4 },
    name: { fontSize: 14 },
    struck: { textDecorationLine: "line-through" },
    tag: {
      alignItems: "center",
      borderRadius: CORNER_RADIUS,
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
