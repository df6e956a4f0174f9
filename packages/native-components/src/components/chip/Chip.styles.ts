import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

const HEIGHT = 32;

export const stylesheets = createStylesheets({
  template: {
    BLUE: { backgroundColor: colors.blue[900] },
    GRAY: { backgroundColor: "text0" },
    GREEN: { backgroundColor: colors.green[600] },
    PINK: { backgroundColor: colors.pink[600] },
    disabled: { backgroundColor: "text0" },
    text: { color: colors.white[900] },
    textDisabled: { color: "components.textButton.disabledTextColor" },
    textGRAY: { color: "text" },
  },
  main: {
    frame: {
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      height: HEIGHT,
      justifyContent: "center",
      margin: 4,
      paddingHorizontal: 12,
    },
    text: { lineHeight: HEIGHT },
  },
});
