import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    separator: { borderColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
    template: { borderColor: "border" },
  },
  main: {
    // Room to scroll the last fields above a keyboard.
    content: { paddingBottom: 180 },
    missing: { opacity: 0.5 },
    price: { fontSize: 16, minHeight: 32, textAlign: "right", width: 100 },
    priceLabel: { alignItems: "center", flex: 1, flexDirection: "row", justifyContent: "space-between" },
    priceLine: { alignItems: "center", flexDirection: "row" },
    template: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: SCREEN_PADDING,
      minHeight: 60,
      padding: SCREEN_PADDING,
    },
    templateName: { flex: 1 },
  },
});
