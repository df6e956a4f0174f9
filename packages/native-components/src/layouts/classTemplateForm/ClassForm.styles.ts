import { createStylesheets } from "../../utilities/theme";

export const PHOTO_SIZE = 100;

export const stylesheets = createStylesheets({
  template: {
    photoBox: { backgroundColor: "border" },
    placeholder: { color: "components.search.placeholder" },
  },
  main: {
    name: { flex: 1, fontSize: 16, minHeight: 44, minWidth: 0 },
    photo: { borderRadius: 4, height: PHOTO_SIZE, width: PHOTO_SIZE },
    photoBox: {
      alignItems: "center",
      borderRadius: 4,
      height: PHOTO_SIZE,
      justifyContent: "center",
      width: PHOTO_SIZE,
    },
  },
});
