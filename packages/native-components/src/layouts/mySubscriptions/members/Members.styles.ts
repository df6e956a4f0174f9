import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    row: { borderBottomColor: "border" },
  },
  main: {
    email: { marginTop: 6, opacity: 0.6 },
    faded: { opacity: 0.5 },
    remove: { color: "#EB3A3F" },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      marginLeft: SCREEN_PADDING,
      paddingRight: SCREEN_PADDING,
      paddingVertical: 14,
    },
    texts: { flex: 1 },
  },
});
