import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { content: { borderBottomColor: "border" }, list: { borderTopColor: "border" } },
  main: {
    content: {
      alignItems: "center",
      borderBottomWidth: 1,
      flex: 1,
      flexDirection: "row",
      marginLeft: 16,
      paddingRight: 16,
      paddingVertical: 12,
    },
    details: { flex: 1, marginRight: 14 },
    list: { borderTopWidth: 1, flex: 1 },
    manage: { color: colors.blue[900] },
    row: { alignItems: "center", flexDirection: "row", paddingLeft: SCREEN_PADDING },
    cancels: { color: colors.red[500] },
    renews: { opacity: 0.6 },
  },
});
