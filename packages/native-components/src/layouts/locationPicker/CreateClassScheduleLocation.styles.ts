import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    address: { fontSize: 12, opacity: 0.6 },
    name: { fontSize: 14 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    texts: { flex: 1, gap: 4 },
  },
});
