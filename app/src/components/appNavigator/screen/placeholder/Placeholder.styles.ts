import { createStylesheets } from "@quorvale/native-components/src/utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: { screen: { flex: 1, justifyContent: "center" } },
});
