import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { search: { borderBottomColor: "border" } },
  main: {
    content: { paddingBottom: 64 },
    search: { borderBottomWidth: 1, paddingBottom: 12, paddingTop: 4 },
  },
});
