/*
 * Styles for the strip of days and its tabs, where just the strip's border color depends on the
 * theme.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

/**
 * The selected label box has 6 instead of 11 bottom padding, which makes up for the indicator's
 * height of 5 below it. Without this, the label would move when its day is selected.
 */
export const stylesheets = createStylesheets({
  template: { strip: { borderBottomColor: "border" } },
  main: {
    // Moves the first day near the middle of the screen.
    days: { paddingLeft: "33%" },
    day: { justifyContent: "flex-end", paddingHorizontal: 32 },
    indicator: { backgroundColor: colors.blue[900], borderRadius: 2.5, height: 5 },
    label: { fontSize: 14 },
    labelBox: { alignItems: "center", opacity: 0.6, paddingBottom: 11 },
    labelBoxSelected: { opacity: 1, paddingBottom: 6 },
    strip: { borderBottomWidth: 1, flexGrow: 0, flexShrink: 0, height: 44 },
  },
});
