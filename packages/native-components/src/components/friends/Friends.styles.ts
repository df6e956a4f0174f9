import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";
import { HEADER_HEIGHT } from "./Friends.utils";

export const stylesheets = createStylesheets({
  template: { header: { backgroundColor: "sectionListHeaderBackground" } },
  main: {
    header: {
      alignItems: "center",
      flexDirection: "row",
      height: HEADER_HEIGHT,
      paddingRight: SCREEN_PADDING,
    },
    list: { flex: 1 },
    title: { flex: 1, paddingVertical: 0 },
  },
});
