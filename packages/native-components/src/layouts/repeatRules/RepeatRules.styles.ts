import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    heading: { fontSize: 18, marginBottom: 4, marginHorizontal: SCREEN_PADDING, marginTop: 20 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
    },
    text: { flex: 1 },
  },
});
