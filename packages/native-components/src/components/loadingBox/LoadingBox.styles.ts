import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { box: { backgroundColor: "text" } },
  main: { box: { borderRadius: 10 } },
});
