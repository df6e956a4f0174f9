/*
 * Separates styles that depend on the theme, given as names of theme values in template, from the
 * fixed layout in main. The widget style pads only top and bottom, so full-width states can reach
 * the page's edges.
 */
import { SCREEN_PADDING } from "@quorvale/native-components/src/utilities/platform";
import { createStylesheets } from "@quorvale/native-components/src/utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    page: { backgroundColor: "background" },
    widget: { borderTopColor: "sectionBorder", borderTopWidth: "sectionBorderWidth" },
    stateName: { color: "text75" },
  },
  main: {
    page: { flex: 1 },
    widget: { paddingVertical: SCREEN_PADDING },
    title: { marginHorizontal: SCREEN_PADDING },
    stateName: { marginBottom: 8, marginHorizontal: SCREEN_PADDING, marginTop: 20 },
    state: { marginHorizontal: SCREEN_PADDING },
  },
});
