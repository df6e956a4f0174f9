/*
 * Styles the row with the attendee number: the label takes the free space, which pushes the
 * fixed-width number to the right edge.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderColor: "border" } },
  main: {
    label: { flex: 1, fontSize: 14 },
    number: { fontSize: 14, minHeight: 44, textAlign: "right", width: 120 },
    row: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 6,
      minHeight: 52,
      paddingHorizontal: SCREEN_PADDING,
    },
  },
});
