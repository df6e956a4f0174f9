/*
 * Styles the venue row and exports the photo's size, which GymItem also needs to request a fitting
 * image.
 */
import { createStylesheets } from "../../utilities/theme";

export const IMG_HEIGHT = 32;
export const IMG_WIDTH = 42;

export const stylesheets = createStylesheets({
  template: {
    container: { borderBottomColor: "border" },
  },
  main: {
    container: { borderBottomWidth: 1 },
    photo: { borderRadius: 4, height: IMG_HEIGHT, width: IMG_WIDTH },
  },
});
