import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { search: { borderBottomColor: "border" } },
  main: {
    list: { flex: 1 },
    search: { borderBottomWidth: 1, paddingVertical: 12 },
    sectionHeader: { marginBottom: 12 },
    // Leaves room for the underline of the selected tab, which extends below the tabs.
    tabs: { paddingBottom: 3 },
  },
});
