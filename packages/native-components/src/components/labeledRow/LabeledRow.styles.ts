import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    content: { flex: 1 },
    label: { fontSize: 14, width: 90 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
    },
  },
});
