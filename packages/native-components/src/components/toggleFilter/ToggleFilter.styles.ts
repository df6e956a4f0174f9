import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    divider: { borderLeftColor: "border" },
    dividerOn: { borderLeftColor: "rgba(255, 255, 255, 0.5)" },
  },
  main: { divider: { borderLeftWidth: 1, marginLeft: 9, paddingLeft: 3, paddingVertical: 2 } },
});
