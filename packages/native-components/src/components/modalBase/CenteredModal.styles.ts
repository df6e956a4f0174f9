import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    box: { backgroundColor: "background" },
    overlay: { backgroundColor: "overlay" },
  },
  main: {
    // `zIndex` places the box above the overlay, although the box is rendered first. It has to come first to
    // receive the focus.
    box: { borderRadius: 24, maxHeight: "100%", zIndex: 1 },
    overlay: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
    container: { alignItems: "center", flex: 1, justifyContent: "center" },
  },
});
