/*
 * Styles for the sliding row of people and its add button. The sizes of the circles, badges and
 * entries derive from two constants, so that the round shapes stay round when a size changes.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { ContactImage } from "../contactImage";

const CIRCLE_SIZE = ContactImage.LARGE;
const BADGE_SIZE = 20;

/**
 * The height of the open row. The container hides what overflows, so this has to leave room for
 * the top padding, the image and the name below it.
 */
export const OPEN_HEIGHT = 102;

export const stylesheets = createStylesheets({
  template: {
    add: { borderColor: "border" },
    badge: { backgroundColor: "background", borderColor: "border" },
  },
  main: {
    add: {
      alignItems: "center",
      borderRadius: CIRCLE_SIZE / 2,
      borderWidth: 1,
      height: CIRCLE_SIZE,
      justifyContent: "center",
      width: CIRCLE_SIZE,
    },
    badge: {
      alignItems: "center",
      borderRadius: BADGE_SIZE / 2,
      borderWidth: 1,
      height: BADGE_SIZE,
      justifyContent: "center",
      position: "absolute",
      right: 0,
      top: 0,
      width: BADGE_SIZE,
    },
    container: { overflow: "hidden" },
    content: { gap: 8, paddingLeft: SCREEN_PADDING, paddingRight: SCREEN_PADDING, paddingTop: 8 },
    entry: { alignItems: "center", width: CIRCLE_SIZE + 8 },
    name: { fontSize: 10, marginTop: 6, textAlign: "center", width: "100%" },
  },
});
