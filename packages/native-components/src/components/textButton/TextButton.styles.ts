import { createStylesheets } from "../../utilities/theme";

export const HEIGHT = 36;

export const stylesheets = createStylesheets({
  template: {
    frame: { backgroundColor: "background" },
    framePressed: { backgroundColor: "components.textButton.pressedBackgroundColor" },
  },
  main: {
    frame: {
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      flexDirection: "row",
      justifyContent: "center",
      minHeight: HEIGHT,
      paddingHorizontal: 8,
    },
  },
});
