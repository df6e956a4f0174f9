import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    price: { color: "screens.updateClassSchedule.lockIcon" },
    separator: { borderColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
    title: { borderColor: "border" },
  },
  main: {
    cancel: { alignItems: "center", marginTop: 40 },
    // Room to scroll the last fields above a keyboard.
    content: { paddingBottom: 180 },
    name: { flex: 1, fontSize: 16 },
    title: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: SCREEN_PADDING,
      padding: SCREEN_PADDING,
    },
  },
});
