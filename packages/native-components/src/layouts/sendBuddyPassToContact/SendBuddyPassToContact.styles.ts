import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    bar: { backgroundColor: "bottomButtonsBackground", borderTopColor: "border" },
    pill: { backgroundColor: "screens.sendBuddyPassToContact.headerTitleBackground" },
  },
  main: {
    bar: {
      alignItems: "center",
      borderTopWidth: 1,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: SCREEN_PADDING,
    },
    count: { fontSize: 16, marginLeft: 8 },
    pill: {
      alignItems: "center",
      borderRadius: 17,
      flexDirection: "row",
      height: 34,
      paddingHorizontal: SCREEN_PADDING,
    },
    search: { marginBottom: SCREEN_PADDING },
    list: { flex: 1 },
  },
});
