import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { row: { borderBottomColor: "border" } },
  main: { row: { borderBottomWidth: 1 } },
});

export const styles = StyleSheet.create({
  failed: { minHeight: 130 },
  noResults: { alignItems: "center", height: 300, paddingTop: 48 },
  noResultsText: { fontSize: 18 },
  town: { fontSize: 10 },
  loadingRow: {
    alignItems: "center",
    flexDirection: "row",
    gap: SCREEN_PADDING,
    height: 65,
    paddingHorizontal: SCREEN_PADDING,
  },
  loadingPhoto: { borderRadius: 20, height: 40, width: 40 },
  loadingTexts: { gap: 8 },
  loadingName: { height: 14, width: 140 },
  loadingTown: { height: 8, width: 180 },
});
