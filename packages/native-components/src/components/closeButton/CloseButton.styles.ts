/*
 * Styles of a round button, with the border color taken from the theme.
 */
import { createStylesheets } from "../../utilities/theme";

/**
 * Also the width. Half of it, 17, is the radius that turns the square into a circle.
 */
export const HEIGHT = 34;

export const stylesheets = createStylesheets({
  template: { circle: { borderColor: "components.closeButton.borderColor" } },
  main: {
    circle: {
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      borderWidth: 2,
      height: HEIGHT,
      justifyContent: "center",
      width: HEIGHT,
    },
    circleDisabled: { opacity: 0.25 },
  },
});
