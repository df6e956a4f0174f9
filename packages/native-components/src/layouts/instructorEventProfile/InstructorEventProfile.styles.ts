/*
 * Styles the list, the action bar and the footer of the class page. Border colors come from the
 * theme, and the footer's bottom padding is added where it is rendered.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    actions: { borderColor: "border" },
    footer: { borderColor: "border" },
  },
  main: {
    actions: {
      borderBottomWidth: 1,
      borderTopWidth: 1,
      flexDirection: "row",
      gap: 8,
      justifyContent: "center",
      paddingVertical: 12,
    },
    footer: { borderTopWidth: 1, gap: 12, paddingHorizontal: SCREEN_PADDING, paddingTop: 12 },
    list: { flex: 1 },
    message: { textAlign: "center" },
  },
});
