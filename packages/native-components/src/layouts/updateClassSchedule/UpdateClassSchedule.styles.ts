import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    price: { color: "text75" },
  },
  main: {
    cancel: { alignItems: "center", marginTop: 40 },
    // Higher than its line, to be easy to touch.
    name: { flex: 1, fontSize: 16, marginVertical: -11, paddingVertical: 11 },
  },
});
