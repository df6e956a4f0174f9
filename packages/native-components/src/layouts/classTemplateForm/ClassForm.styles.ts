import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

const PHOTO_SIZE = 100;

export const stylesheets = createStylesheets({
  template: {
    photoBox: { backgroundColor: "border" },
    placeholder: { color: "components.search.placeholder" },
    top: { borderColor: "border" },
  },
  main: {
    // Room to scroll the last fields above a keyboard.
    content: { paddingBottom: 180 },
    name: { flex: 1, fontSize: 16, minHeight: 44, minWidth: 0 },
    photo: { borderRadius: 4, height: PHOTO_SIZE, width: PHOTO_SIZE },
    photoBox: {
      alignItems: "center",
      borderRadius: 4,
      height: PHOTO_SIZE,
      justifyContent: "center",
      width: PHOTO_SIZE,
    },
    top: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: SCREEN_PADDING,
      padding: SCREEN_PADDING,
    },
  },
});
