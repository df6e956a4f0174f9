import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    container: { backgroundColor: "components.pill.background" },
    containerBLUE: { backgroundColor: colors.blue[900] },
  },
  main: {
    container: {
      alignSelf: "flex-start",
      borderRadius: 6,
      maxWidth: "100%",
      paddingBottom: 5,
      paddingHorizontal: 8,
      paddingTop: 6,
    },
    textBLUE: { color: colors.white[900] },
  },
});
