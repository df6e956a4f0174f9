import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    // A step is as opaque as the box, or the one below it would show through while they slide.
    card: { backgroundColor: "background" },
  },
  main: {
    // Without it a browser lets a long step grow past the box, and its last buttons out of reach.
    card: { flex: 1 },
    // A keyboard takes its room from the step.
    container: { flexShrink: 1, overflow: "hidden" },
    containerDesktop: { borderRadius: 24 },
  },
});
