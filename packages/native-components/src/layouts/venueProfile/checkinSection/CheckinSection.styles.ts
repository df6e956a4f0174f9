/*
 * Styles for the bar with the check-in button. The closed variant has a fixed red background and a
 * fixed text color, which don't follow the theme. The bottom padding is missing here because the
 * component derives it from the safe area insets.
 */
import { colors } from "@quorvale/colors";
import { isIos, SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    bar: { backgroundColor: "bottomButtonsBackground", borderTopColor: "border" },
    barClosed: { backgroundColor: "#EB3A3F" },
  },
  main: {
    bar: {
      alignItems: "center",
      borderTopWidth: 1,
      flexDirection: "row",
      justifyContent: "space-between",
      marginBottom: isIos ? 0 : 10,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: 18,
    },
    closedText: { color: colors.white[900] },
    details: { fontSize: 10, marginTop: 2, opacity: 0.8 },
    texts: { flex: 1, marginRight: SCREEN_PADDING },
  },
});
