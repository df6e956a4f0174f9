import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { list: { backgroundColor: "contentBackground" } },
  main: {
    content: { flexGrow: 1 },
    list: { flex: 1 },
  },
});
