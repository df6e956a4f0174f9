import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderBottomColor: "border" } },
  main: {
    action: { alignSelf: "flex-start", marginHorizontal: SCREEN_PADDING, marginTop: 24 },
    caption: { marginHorizontal: SCREEN_PADDING, marginTop: 24, opacity: 0.5 },
    change: { color: colors.blue[900] },
    destructive: { color: "#EB3A3F" },
    faded: { opacity: 0.5 },
    notice: { lineHeight: 20, marginHorizontal: SCREEN_PADDING, marginTop: 16 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      justifyContent: "space-between",
      minHeight: 56,
      paddingHorizontal: SCREEN_PADDING,
    },
  },
});
