import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { member: { borderColor: "border" } },
  main: {
    content: { flexGrow: 1, gap: SCREEN_PADDING, padding: SCREEN_PADDING },
    member: {
      alignItems: "center",
      borderRadius: SCREEN_PADDING,
      borderWidth: 1,
      flexDirection: "row",
      gap: SCREEN_PADDING,
      padding: SCREEN_PADDING,
    },
    name: { flex: 1, fontSize: 16 },
    submit: { marginTop: "auto" },
  },
});
