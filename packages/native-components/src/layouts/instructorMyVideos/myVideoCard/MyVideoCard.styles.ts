import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const IMAGE_SIZE = 90;

const CORNER = 4;

export const stylesheets = createStylesheets({
  template: { detail: { color: "text50" } },
  main: {
    detail: { fontSize: 12 },
    duration: {
      backgroundColor: "rgba(0, 0, 0, 0.5)",
      borderRadius: CORNER,
      bottom: 4,
      paddingHorizontal: 4,
      position: "absolute",
      right: 4,
    },
    durationText: { color: "#FFFFFF", fontSize: 10 },
    name: { fontSize: 14 },
    picture: {
      backgroundColor: "#E8E8E8",
      borderRadius: CORNER,
      height: IMAGE_SIZE,
      overflow: "hidden",
      width: IMAGE_SIZE,
    },
    processing: {
      alignItems: "center",
      borderRadius: CORNER,
      height: 100,
      justifyContent: "center",
      width: 100,
    },
    row: { alignItems: "center", flexDirection: "row", gap: 14, padding: SCREEN_PADDING },
    texts: { flex: 1, gap: 4 },
    visibility: { alignItems: "center", flexDirection: "row", gap: 4 },
  },
});
