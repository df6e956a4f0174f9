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
    // It takes the room of its thumbs, and touches a little above and below them.
    bar: {
      height: TOUCH_HEIGHT,
      marginVertical: (THUMB_SIZE - TOUCH_HEIGHT) / 2,
      // A browser would take a drag to the right for the way back to the last page.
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
    // Touches are measured from the edge of what they hit, which has to be the bar.
    untouched: { pointerEvents: "none" },
  },
});
