import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { field: { backgroundColor: "screens.updateClassSchedule.addNoteInputBackground" } },
  main: {
    button: { paddingHorizontal: SCREEN_PADDING, paddingTop: 12 },
    centered: { textAlign: "center" },
    content: { alignItems: "center", gap: 16, padding: SCREEN_PADDING },
    field: { alignSelf: "stretch", borderRadius: 12, minHeight: 96, padding: 12 },
  },
});
