import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  day: { marginBottom: 16 },
  empty: { marginVertical: 100 },
  flatContent: { flexGrow: 1, paddingTop: 16 },
  // The tabs' underline hangs out below them.
  list: { flex: 1, marginTop: 6 },
  row: { marginBottom: 24, marginHorizontal: SCREEN_PADDING },
  rowLast: { marginBottom: 16 },
  scheduledContent: { flexGrow: 1, paddingBottom: 160 },
});
