import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    field: {
      backgroundColor: "components.messageField.background",
      borderColor: "components.messageField.border",
    },
  },
  main: { field: { borderRadius: 20, borderWidth: 1, paddingHorizontal: 16, paddingVertical: 9 } },
});
