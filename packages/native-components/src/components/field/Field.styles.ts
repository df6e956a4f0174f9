import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { LABEL_TOPS } from "./Field.utils";

export const stylesheets = createStylesheets({
  template: {
    label: { color: "text75" },
    row: { borderBottomColor: "text25" },
    rowFocused: { borderBottomColor: colors.blue[900] },
  },
  main: {
    row: { alignItems: "center", borderBottomWidth: 1, flexDirection: "row", marginBottom: 1 },
    // The thicker border replaces the margin, so that the layout doesn't shift.
    rowFocused: { borderBottomWidth: 2, marginBottom: 0 },
    inputBox: { flex: 1 },
    labelBox: { left: 0, pointerEvents: "none", position: "absolute", right: 0 },
    input: {
      fontSize: 16,
      letterSpacing: -0.4,
      lineHeight: 20,
      paddingBottom: 10,
      paddingTop: LABEL_TOPS.down,
    },
    error: { color: colors.red[500], marginTop: 3, paddingHorizontal: SCREEN_PADDING },
  },
});
