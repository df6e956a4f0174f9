import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    price: { color: "text75" },
  },
  main: {
    cancel: { alignItems: "center", marginTop: 40 },
    // The padding makes the field easier to tap. The negative margin keeps the row at its height.
    name: { flex: 1, fontSize: 16, marginVertical: -11, paddingVertical: 11 },
  },
});
