import { colors } from "@quorvale/colors";
import { isIos, SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    bar: { borderTopColor: "border" },
    entry: { borderTopColor: "border" },
    sendDisabled: { color: "components.textButton.disabledTextColor" },
  },
  main: {
    bar: {
      alignItems: "center",
      borderTopWidth: 1,
      flexDirection: "row",
      gap: 16,
      minHeight: 54,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: 4,
    },
    // Above the open keyboard, the bar needs no space for the phone's bottom edge.
    barAboveKeyboard: { paddingBottom: isIos ? 15 : 7 },
    entry: { borderTopWidth: 1, flex: 1 },
    field: { flex: 1, paddingVertical: 13 },
    send: { color: colors.blue[900] },
  },
});
