import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { section: { borderTopColor: "sectionBorder", borderTopWidth: "sectionBorderWidth" } },
  main: {
    title: { fontSize: 18, marginBottom: 20 },
    titled: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  },
});
