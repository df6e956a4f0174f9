import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  container: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  title: { fontSize: 18 },
  description: { marginTop: 20 },
  loadingTitle: { height: 15, marginBottom: 25, marginTop: 5, width: 106 },
  loadingLine: { height: 10, marginBottom: 8, maxWidth: "100%" },
  loadingButton: { alignSelf: "center", height: 10, marginBottom: 13, marginTop: 22, width: 76 },
});
