import { createStylesheets } from "@quorvale/native-components/src/utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: {
    bar: { flexDirection: "row", minHeight: 66, padding: 16 },
    content: { flex: 1, gap: 8, padding: 16 },
    screen: { flex: 1 },
  },
});
