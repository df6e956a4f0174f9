import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    list: { backgroundColor: "contentBackground" },
    separator: { backgroundColor: "border" },
  },
  main: {
    content: { flexGrow: 1 },
    list: { flex: 1 },
    separator: { height: 1 },
  },
});
