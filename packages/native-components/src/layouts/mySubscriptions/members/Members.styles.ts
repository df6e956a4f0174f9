import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    add: {
      backgroundColor: "screens.mySchedule.addBtnBackground",
      borderColor: "screens.mySchedule.addBtnBorder",
      borderWidth: "screens.mySchedule.addBtnBorderWidth",
    },
    row: { borderBottomColor: "border" },
  },
  main: {
    add: { alignItems: "center", borderRadius: 20, height: 40, justifyContent: "center", width: 40 },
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
