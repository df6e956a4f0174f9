/*
 * Holds the styles of the class form rows in two parts. `template` refers to theme values by name,
 * so components read it through `useThemeStyles`, while `main` has fixed values that they can also
 * use directly.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * Also used to request the photo, so image and style match.
 */
export const PHOTO_SIZE = 60;

export const stylesheets = createStylesheets({
  template: {
    missing: { color: "text75" },
    sectionLine: { borderColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
    top: { borderColor: "border" },
  },
  main: {
    // Makes the field as high as its row, so that it is easy to tap.
    field: { marginVertical: -12, paddingVertical: 12 },
    line: { alignItems: "center", flexDirection: "row", gap: 12 },
    lineStart: { flex: 1 },
    photo: { borderRadius: 4, height: PHOTO_SIZE, width: PHOTO_SIZE },
    top: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: SCREEN_PADDING,
      minHeight: 60,
      padding: SCREEN_PADDING,
    },
  },
});
