/*
 * Styles for the review step, split into colors that depend on the theme (`template`) and fixed
 * layout (`main`).
 */
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

/**
 * A name that occurs in both parts is applied with `themed(...)`, the rest directly from `main`.
 * `close` is positioned absolutely, so it lies over the image without moving the form down.
 */
export const stylesheets = createStylesheets({
  template: {
    close: { backgroundColor: "background" },
    feedback: { borderColor: "border" },
    image: { backgroundColor: "border" },
  },
  main: {
    buttons: { flexDirection: "row", gap: 8, paddingHorizontal: SCREEN_PADDING, paddingTop: 8 },
    centered: { textAlign: "center" },
    close: { left: SCREEN_PADDING, position: "absolute" },
    feedback: { borderRadius: 8, borderWidth: 1, height: 82, marginVertical: 24, padding: 12 },
    form: { padding: SCREEN_PADDING },
    image: { height: 275, width: "100%" },
    loadingButton: { borderRadius: 24, flex: 1 },
    loadingName: { alignSelf: "center", borderRadius: 8, height: 30, marginTop: 4, width: "60%" },
    name: { marginTop: 4, textAlign: "center" },
    stars: { marginTop: 12 },
  },
});
