import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { strip: { borderBottomColor: "border" } },
  main: {
    bar: { backgroundColor: colors.pink[600], borderRadius: 2.5, height: 5 },
    label: { fontSize: 14, opacity: 0.6, paddingBottom: 11, textAlign: "center" },
    labelSelected: { opacity: 1, paddingBottom: 6 },
    month: { justifyContent: "flex-end", paddingHorizontal: 32 },
    // Places the latest month near the middle when the picker is scrolled to its end.
    months: { paddingRight: "35%" },
    strip: { borderBottomWidth: 1, flexGrow: 0, flexShrink: 0, height: 40 },
  },
});
