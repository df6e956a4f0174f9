import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { panel: { borderTopColor: "border" } },
  main: {
    buttons: { flexDirection: "row", flexWrap: "wrap", gap: 16, justifyContent: "center", marginTop: 24 },
    panel: {
      alignItems: "center",
      borderTopWidth: 1,
      paddingBottom: 42,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: 28,
    },
    text: { marginTop: 7, opacity: 0.6, textAlign: "center" },
  },
});
