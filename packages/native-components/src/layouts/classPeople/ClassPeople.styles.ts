import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { viewer: { borderBottomColor: "border" } },
  main: { more: { alignItems: "center", padding: SCREEN_PADDING }, viewer: { borderBottomWidth: 1 } },
});
