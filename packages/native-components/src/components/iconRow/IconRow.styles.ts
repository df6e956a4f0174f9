/*
 * Styles the form row. The content fills the width between the icon and the end, and the minimum
 * height lets a multiline field make the row taller.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    content: { flex: 1 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      minHeight: 56,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
  },
});
