import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    content: { borderColor: "border" },
    // These colors are in `template` so that they override the text color of the theme. They are the same in
    // both themes.
    link: { color: colors.blue[900] },
    price: { color: colors.blue[900] },
  },
  main: {
    content: { borderTopWidth: 1, flex: 1, gap: 12, padding: SCREEN_PADDING },
    label: { flexShrink: 0 },
    link: { textAlign: "center" },
    notice: { alignItems: "center", gap: 12, paddingTop: 40 },
    price: { flex: 1, fontSize: 16, minHeight: 44, minWidth: 0, textAlign: "right" },
    row: { alignItems: "center", flexDirection: "row", gap: 12 },
  },
});
