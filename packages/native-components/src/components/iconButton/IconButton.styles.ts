/*
 * Styles the icon button's frame for each type, at rest and pressed.
 */
import { createStylesheets } from "../../utilities/theme";

/**
 * Also serves as the width, and half of it as the radius: 36 by 36 with a radius of 18 makes a
 * circle.
 */
export const HEIGHT = 36;

/**
 * IconButton looks styles up by the type's value and by `pressed` plus that value, so these keys
 * must match `TYPES` exactly. `STANDARD` adds nothing at rest.
 */
export const stylesheets = createStylesheets({
  template: {
    CONTAINED: { backgroundColor: "components.iconButton.containedBackground" },
    OUTLINED: { borderColor: "components.iconButton.outlinedBorderColor" },
    pressedCONTAINED: { backgroundColor: "components.iconButton.containedPressedBackground" },
    pressedOUTLINED: {
      backgroundColor: "components.iconButton.outlinedPressedBackground",
      borderColor: "components.iconButton.outlinedPressedBorderColor",
    },
    pressedSTANDARD: { backgroundColor: "components.iconButton.standardPressedBackground" },
  },
  main: {
    frame: {
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      height: HEIGHT,
      justifyContent: "center",
      overflow: "hidden",
      width: HEIGHT,
    },
    OUTLINED: { borderWidth: 1 },
    STANDARD: {},
  },
});
