import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    cardField: { backgroundColor: "text0" },
    input: { backgroundColor: "text0" },
    line: { backgroundColor: "border" },
    loginHint: { color: "text75" },
  },
  main: {
    cardField: { width: "100%" },
    loadError: { marginVertical: 24 },
    form: { gap: 12, paddingHorizontal: SCREEN_PADDING, paddingVertical: 33 },
    heading: { marginTop: 4 },
    input: { borderRadius: 8, fontSize: 14, height: 44, paddingHorizontal: 12 },
    line: { flex: 1, height: 1 },
    loadingClass: { height: 72, margin: SCREEN_PADDING },
    login: { alignItems: "center", gap: 16, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
    loginText: { textAlign: "center" },
    or: { alignItems: "center", alignSelf: "stretch", flexDirection: "row", gap: 12 },
    scroll: { flex: 1 },
    terms: { textAlign: "center" },
  },
});
