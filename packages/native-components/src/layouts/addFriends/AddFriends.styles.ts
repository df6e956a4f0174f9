import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { search: { borderBottomColor: "border" } },
  main: {
    list: { flex: 1 },
    search: { borderBottomWidth: 1, paddingVertical: 12 },
    sectionHeader: { marginBottom: 12 },
    // The underline of the chosen tab reaches below them.
    tabs: { paddingBottom: 3 },
  },
});
