/*
 * Styles of the checkbox row. The box is only 16 wide, but the row that takes the presses is at
 * least 44 high. The label can shrink, so a long text wraps instead of overflowing.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    box: { borderColor: "invertedBackground" },
    boxTicked: { backgroundColor: colors.blue[600], borderColor: colors.blue[600] },
  },
  main: {
    row: { alignItems: "center", flexDirection: "row", minHeight: 44 },
    box: {
      alignItems: "center",
      borderRadius: 3,
      borderWidth: 1,
      height: 16,
      justifyContent: "center",
      marginRight: 10,
      width: 16,
    },
    label: { flexShrink: 1, fontSize: 14 },
  },
});
