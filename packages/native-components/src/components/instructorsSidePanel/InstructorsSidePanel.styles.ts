import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { panel: { backgroundColor: "screens.eventProfile.desktopInstructorsBackground" } },
  main: {
    panel: { flexGrow: 0, flexShrink: 0, width: 240 },
    title: { padding: SCREEN_PADDING },
  },
});
