import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderBottomColor: "border" }, share: { borderColor: "border" } },
  main: {
    content: { paddingBottom: 64 },
    hidden: { display: "none" },
    row: { borderBottomWidth: 1 },
    share: {
      alignItems: "center",
      borderBottomWidth: 1,
      borderTopWidth: 1,
      flexDirection: "row",
      justifyContent: "space-between",
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    shareText: { maxWidth: 165 },
  },
});
