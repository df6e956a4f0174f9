/*
 * Keeps values that are looked up by name in the theme apart from the fixed layout of the page.
 */
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    content: { backgroundColor: "contentBackground" },
    page: { backgroundColor: "background" },
    section: { borderBottomColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
  },
  main: { page: { flex: 1 }, pageContent: { paddingBottom: 120 } },
});
