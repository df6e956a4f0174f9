import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { review: { borderBottomColor: "border" } },
  main: { review: { borderBottomWidth: 1, padding: SCREEN_PADDING } },
});
