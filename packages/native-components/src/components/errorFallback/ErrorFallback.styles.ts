import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { screen: { backgroundColor: "background" } },
  main: {
    button: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 25,
      height: 50,
      justifyContent: "center",
      marginHorizontal: 16,
      marginTop: 16,
    },
    buttonText: { color: colors.white[900] },
    content: { maxWidth: 240 },
    screen: { alignItems: "center", flex: 1, justifyContent: "center" },
    text: { textAlign: "center" },
  },
});
