import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { call: { borderTopColor: "border" } },
  main: {
    call: {
      borderTopWidth: 1,
      flexDirection: "row",
      justifyContent: "space-between",
      paddingVertical: 16,
    },
    callPicture: { marginRight: 11, marginTop: 5 },
    section: { gap: 16, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
  },
});
