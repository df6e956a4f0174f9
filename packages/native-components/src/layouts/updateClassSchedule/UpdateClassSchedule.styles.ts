import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    price: { color: "text75" },
  },
  main: {
    cancel: { alignItems: "center", marginTop: 40 },
    // The field is taller than its text, which makes it easier to tap. The negative margin keeps the row at its height.
    name: { flex: 1, fontSize: 16, marginVertical: -11, paddingVertical: 11 },
  },
});
