import { colors } from "@quorvale/colors";
import { SCREEN_WIDTH } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

const GAP = 40;

export const stylesheets = createStylesheets({
  template: {
    panel: { backgroundColor: "background" },
    sheet: { backgroundColor: "background" },
  },
  main: {
    backdrop: {
      backgroundColor: "rgba(0, 0, 0, 0.6)",
      bottom: 0,
      left: 0,
      position: "absolute",
      right: 0,
      top: 0,
    },
    cancel: { color: colors.blue[900], fontSize: 14 },
    cancelArea: { justifyContent: "center", minHeight: 44 },
    cards: { paddingBottom: GAP, paddingTop: GAP },
    panel: { flex: 1 },
    // The sheet comes first, so that the focus goes into it, and lies above the backdrop all the same.
    sheet: {
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      maxHeight: "90%",
      width: SCREEN_WIDTH,
      zIndex: 1,
    },
    window: { alignItems: "center", flex: 1, justifyContent: "flex-end" },
  },
});
