import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { list: { borderColor: "border" } },
  main: {
    list: { borderTopWidth: 1, flex: 1, marginTop: SCREEN_PADDING },
    listContent: { paddingBottom: 50 },
    name: { flex: 1, fontSize: 16, marginLeft: SCREEN_PADDING },
    row: { alignItems: "center", flexDirection: "row", minHeight: 48, paddingHorizontal: SCREEN_PADDING },
  },
});
