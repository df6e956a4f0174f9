import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { panel: { borderTopColor: "border" } },
  main: {
    buttons: { flexDirection: "row", flexWrap: "wrap", gap: 16, justifyContent: "center", marginTop: 24 },
    panel: { alignItems: "center", borderTopWidth: 1, paddingBottom: 42, paddingTop: 28 },
    text: { marginTop: 7, opacity: 0.6, textAlign: "center" },
  },
});
