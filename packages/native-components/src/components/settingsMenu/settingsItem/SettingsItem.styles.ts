import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  // Fixed colours that have to win over the themed one of the text.
  template: {
    titleLink: { color: colors.blue[600] },
    titleError: { color: colors.red[500] },
  },
  main: {
    arrow: { transform: [{ scaleX: -1 }] },
    row: {
      alignItems: "center",
      flexDirection: "row",
      gap: SCREEN_PADDING,
      justifyContent: "space-between",
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 12,
    },
    text: { flexShrink: 1, fontSize: 14 },
  },
});
