import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    price: { color: "text75" },
  },
  main: {
    cancel: { alignItems: "center", marginTop: 40 },
    name: { flex: 1, fontSize: 16 },
  },
});
