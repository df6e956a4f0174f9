import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    rating: { borderBottomColor: "border" },
    tabs: { borderBottomColor: "border" },
  },
  main: {
    content: { flexGrow: 1 },
    message: { paddingBottom: 8, paddingHorizontal: SCREEN_PADDING },
    rating: { alignItems: "center", borderBottomWidth: 1, gap: 4, padding: SCREEN_PADDING },
    tabs: { borderBottomWidth: 1 },
  },
});
