import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const THUMB_SIZE = 22;

const TOUCH_HEIGHT = 44;
const TRACK_HEIGHT = 4;

const line = { height: TRACK_HEIGHT, position: "absolute", top: (TOUCH_HEIGHT - TRACK_HEIGHT) / 2 } as const;

export const stylesheets = createStylesheets({
  template: {
    thumb: { borderColor: "background" },
    track: { backgroundColor: "border" },
  },
  main: {
    // The touch area is taller than the thumbs. The negative margin makes up for this in the layout.
    bar: {
      height: TOUCH_HEIGHT,
      marginVertical: (THUMB_SIZE - TOUCH_HEIGHT) / 2,
      // Without this, the browser would treat a drag to the right as a swipe back to the previous page.
      ...({ touchAction: "none" } as object),
    },
    fill: { ...line, backgroundColor: colors.blue[900] },
    thumb: {
      backgroundColor: colors.blue[900],
      borderRadius: THUMB_SIZE / 2,
      borderWidth: 2,
      height: THUMB_SIZE,
      position: "absolute",
      top: (TOUCH_HEIGHT - THUMB_SIZE) / 2,
      width: THUMB_SIZE,
    },
    track: line,
    // These views must not receive touches. The position of a touch would be relative to them instead of the
    // bar.
    untouched: { pointerEvents: "none" },
  },
});
