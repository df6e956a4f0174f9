import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { content: { borderColor: "border" } },
  main: {
    content: { borderTopWidth: 1, padding: SCREEN_PADDING },
    hours: { fontSize: 14, minHeight: 44, textAlign: "right", width: 60 },
    label: { flex: 1 },
    row: { alignItems: "center", flexDirection: "row", gap: 6 },
  },
});
