import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    inner: {
      backgroundColor: "components.search.innerBackground",
      borderColor: "components.search.innerBorder",
      borderWidth: "components.search.innerBorderWidth",
    },
    innerFocused: { borderColor: "text" },
    clear: {
      backgroundColor: "components.search.clearBtnBackground",
      borderColor: "components.search.clearBtnBorder",
      borderWidth: "components.search.clearBtnBorderWidth",
    },
  },
  main: {
    container: { paddingHorizontal: SCREEN_PADDING },
    inner: {
      alignItems: "center",
      alignSelf: "center",
      borderRadius: 20,
      flexDirection: "row",
      height: 40,
      width: "100%",
    },
    picture: { marginLeft: 20 },
    // The field is slightly taller than the row around it, which makes it easier to tap.
    input: {
      flex: 1,
      height: 44,
      letterSpacing: -0.6,
      // Without this, the field doesn't shrink in browsers and overflows a narrow row.
      minWidth: 0,
      opacity: 1,
      padding: 10,
      paddingLeft: 20,
      paddingTop: 12,
    },
    inputWithPicture: { paddingLeft: 8 },
    clear: {
      alignItems: "center",
      borderRadius: 12.5,
      height: 25,
      justifyContent: "center",
      marginRight: 10,
      width: 25,
    },
  },
});
