import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../../utilities/theme";

const GAP = 40;

export const stylesheets = createStylesheets({
  template: { panel: { backgroundColor: "background" } },
  main: {
    cancel: { color: colors.blue[900], fontSize: 14 },
    cancelArea: { justifyContent: "center", minHeight: 44 },
    cards: { paddingBottom: GAP, paddingTop: GAP },
    panel: { flex: 1 },
    sheet: { maxHeight: "90%" },
    // On a narrow phone the middle is partly taken by the button on the right.
    title: { fontSize: 18, marginRight: 32 },
  },
});
