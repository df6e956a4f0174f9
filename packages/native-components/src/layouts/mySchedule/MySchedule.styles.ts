import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  day: { marginBottom: 16 },
  empty: { marginVertical: 100 },
  emptyContent: { flexGrow: 1 },
  flatContent: { paddingTop: 16 },
  footer: { alignItems: "center", paddingBottom: 100, paddingTop: 60 },
  // Leaves space for the underline of the selected tab, which extends below the tabs.
  list: { flex: 1, marginTop: 6 },
  row: { marginBottom: 24, marginHorizontal: SCREEN_PADDING },
  rowLast: { marginBottom: 16 },
});
