/*
 * A thin line in the theme's border color, with its height exported.
 */
import { createStylesheets } from "../../utilities/theme";

export const HEIGHT = 1;

export const stylesheets = createStylesheets({
  template: { line: { backgroundColor: "border" } },
  main: { line: { height: HEIGHT } },
});
