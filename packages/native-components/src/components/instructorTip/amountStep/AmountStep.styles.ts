import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { field: { borderBottomColor: "text25" } },
  main: {
    className: { opacity: 0.5 },
    content: { gap: 16, padding: SCREEN_PADDING },
    customField: { width: 120 },
    field: { borderBottomWidth: 1, fontSize: 16, height: 44 },
    loadingBox: { height: 40 },
    message: { width: "100%" },
    names: { flex: 1 },
    next: { alignItems: "center" },
    row: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 8 },
  },
});
