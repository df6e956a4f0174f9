import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { bar: { borderBottomColor: "border" } },
  main: {
    bar: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      height: 65,
      justifyContent: "space-between",
      paddingHorizontal: SCREEN_PADDING,
    },
    brand: { alignItems: "center", flexDirection: "row", gap: 6, height: 24, width: 120 },
    name: { fontSize: 20 },
  },
});
