import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { content: { borderTopColor: "border" } },
  main: {
    content: { borderTopWidth: 1, flexGrow: 1, gap: 24, justifyContent: "space-between" },
    explanation: { padding: SCREEN_PADDING },
    state: { gap: 12, paddingHorizontal: SCREEN_PADDING },
    status: { alignSelf: "center", borderRadius: 18, paddingHorizontal: 14, paddingVertical: 6 },
    statusText: { color: "#FFFFFF" },
  },
});
