import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { hint: { color: "text75" } },
  main: {
    account: { gap: 16, marginHorizontal: 32, marginTop: 50 },
    confirmation: { alignItems: "center", gap: 16, marginTop: 40, paddingHorizontal: SCREEN_PADDING },
    confirmationText: { fontSize: 20, lineHeight: 28, textAlign: "center" },
    content: { paddingBottom: 30 },
    footer: { marginHorizontal: SCREEN_PADDING },
    hint: { textAlign: "center" },
    scroll: { flex: 1 },
  },
});
