import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "contentBackground" } },
  main: {
    screen: { alignItems: "center", flex: 1 },
    text: { marginBottom: 24, marginTop: 8, maxWidth: 200, opacity: 0.6, textAlign: "center" },
    title: { marginTop: 16 },
  },
});
