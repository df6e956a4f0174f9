import { createStylesheets } from "../../../../utilities/theme";

const HEIGHT = 100;

export const stylesheets = createStylesheets({
  template: { square: { borderColor: "border" } },
  main: {
    // Photos are cropped to this aspect ratio when the member picks them.
    photo: { aspectRatio: 3, borderRadius: 4, width: "100%" },
    square: {
      alignItems: "center",
      borderRadius: 4,
      borderWidth: 1,
      height: HEIGHT,
      justifyContent: "center",
      width: HEIGHT,
    },
  },
});
