import { StyleSheet } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const styles = StyleSheet.create({
  backdrop: { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 },
  dimming: { backgroundColor: "rgba(0, 0, 0, 0.6)", flex: 1 },
  container: { alignItems: "center", flex: 1, justifyContent: "flex-end" },
});

export const stylesheets = createStylesheets({
  // In the dark theme, only the border separates the sheet from the dimmed screen behind it.
  template: { sheet: { backgroundColor: "background", borderColor: "border" } },
  main: {
    // The sheet is rendered first, so that it gets focus first. `zIndex` puts it in front of the backdrop.
    sheet: {
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      borderTopWidth: 1,
      maxWidth: SCREEN_WIDTH,
      width: "100%",
      zIndex: 1,
    },
  },
});
