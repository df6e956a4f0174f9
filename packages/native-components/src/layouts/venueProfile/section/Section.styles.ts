import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder", borderTopWidth: "sectionBorderWidth" } },
  main: {},
});
