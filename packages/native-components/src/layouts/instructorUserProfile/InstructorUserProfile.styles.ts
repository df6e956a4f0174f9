/*
 * Styles shared by all parts of the profile. `template` holds the entries whose colors depend on
 * the theme, which components read through `themed`; `main` holds the rest, which they can also
 * use directly.
 */
import { ContactImage } from "../../components/contactImage";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * The `loading…` boxes stand in for real content: half of `ContactImage.LARGE` as the radius makes
 * the photo's box a circle of the photo's size.
 */
export const stylesheets = createStylesheets({
  template: {
    block: { borderBottomColor: "sectionBorder" },
    list: { borderTopColor: "border" },
  },
  main: {
    block: { borderBottomWidth: 1, gap: 12, padding: SCREEN_PADDING },
    content: { flexGrow: 1 },
    faded: { fontSize: 12, opacity: 0.5 },
    label: { fontSize: 10, opacity: 0.5 },
    list: { borderTopWidth: 1, flex: 1 },
    loadingPhoto: {
      borderRadius: ContactImage.LARGE / 2,
      height: ContactImage.LARGE,
      width: ContactImage.LARGE,
    },
    loadingPicks: { height: 19, width: 200 },
    loadingValue: { height: 20, marginTop: 2, width: 120 },
    name: { fontSize: 18 },
    names: { flex: 1, gap: 4 },
    person: { alignItems: "center", flexDirection: "row", gap: 12 },
    value: { fontSize: 15, marginTop: 2 },
  },
});
