import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { viewer: { borderBottomColor: "border" } },
  main: { viewer: { borderBottomWidth: 1 } },
});
