import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    box: { backgroundColor: "background" },
    overlay: { backgroundColor: "overlay" },
  },
  main: {
    // The box is rendered before the overlay so that it receives the focus. `zIndex` still places it above the overlay.
    box: { borderRadius: 24, maxHeight: "100%", zIndex: 1 },
    overlay: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
    container: { alignItems: "center", flex: 1, justifyContent: "center" },
  },
});
