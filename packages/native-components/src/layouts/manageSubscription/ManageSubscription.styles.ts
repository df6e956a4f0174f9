import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { content: { borderTopColor: "border" }, instructor: { borderBottomColor: "border" } },
  main: {
    action: { marginHorizontal: SCREEN_PADDING, marginTop: 22 },
    cancel: { color: "#EB3A3F" },
    content: { borderTopWidth: 1, flex: 1 },
    details: { flex: 1, marginBottom: 18, marginLeft: 12 },
    instructor: {
      borderBottomWidth: 1,
      flexDirection: "row",
      marginTop: 16,
      paddingHorizontal: SCREEN_PADDING,
    },
    line: { marginTop: 6, opacity: 0.6 },
    renew: { color: colors.blue[900] },
  },
});
