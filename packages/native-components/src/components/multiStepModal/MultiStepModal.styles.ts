import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    // Each step needs its own background. Otherwise the step below would show through during the slide
    // animation.
    card: { backgroundColor: "background" },
  },
  main: {
    // Keeps a long step inside the box in browsers. Otherwise, its last buttons would be out of reach.
    card: { flex: 1 },
    // Lets the box shrink to make room for the keyboard.
    container: { flexShrink: 1, overflow: "hidden" },
    containerDesktop: { borderRadius: 24 },
  },
});
