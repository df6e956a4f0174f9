import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    details: { borderTopColor: "sectionBorder" },
    step: { backgroundColor: "background" },
  },
  main: {
    avatar: { alignItems: "center", marginVertical: 24 },
    content: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 32 },
    detail: { gap: 4 },
    details: { borderTopWidth: 1, gap: 20, marginTop: 32, paddingTop: 24 },
    done: { marginHorizontal: SCREEN_PADDING, marginTop: 8 },
    label: { fontSize: 10, opacity: 0.5 },
    name: { fontSize: 18, textAlign: "center" },
    step: { flex: 1 },
    title: { fontSize: 24, textAlign: "center" },
    value: { fontSize: 14 },
  },
});
