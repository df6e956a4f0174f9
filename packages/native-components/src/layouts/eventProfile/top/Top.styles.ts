import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { square: { backgroundColor: "text0" } },
  main: {
    back: { left: SCREEN_PADDING, position: "absolute" },
    picture: { height: "100%", width: "100%" },
    // Scales the blurred picture up, because browsers fade out its edges.
    pictureLocked: { transform: [{ scale: 1.2 }] },
    square: { aspectRatio: 1, overflow: "hidden", width: "100%" },
  },
});
