import { CORNER_RADIUS, cardStyles } from "../../../components/classInstanceCard";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { detail: { color: "text75" } },
  main: {
    ...cardStyles,
    detail: { fontSize: 12 },
    duration: {
      backgroundColor: "rgba(0, 0, 0, 0.5)",
      borderRadius: CORNER_RADIUS,
      bottom: 4,
      paddingHorizontal: 4,
      position: "absolute",
      right: 4,
    },
    durationText: { color: "#FFFFFF", fontSize: 10 },
    name: { fontSize: 14 },
    processing: {
      alignItems: "center",
      borderRadius: CORNER_RADIUS,
      height: 100,
      justifyContent: "center",
      width: 100,
    },
    texts: { flex: 1, gap: 4 },
    visibility: { alignItems: "center", flexDirection: "row", gap: 4 },
  },
});
