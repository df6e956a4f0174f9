import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    // A step is as opaque as the box, or the one below it would show through while they slide.
    card: { backgroundColor: "background" },
  },
  main: {
    container: { overflow: "hidden" },
    containerDesktop: { borderRadius: 24 },
  },
});
