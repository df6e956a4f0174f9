import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

const GAP = 40;

export const styles = StyleSheet.create({
  cancel: { color: colors.blue[900], fontSize: 14 },
  cancelArea: { justifyContent: "center", minHeight: 44 },
  cards: { paddingBottom: GAP, paddingTop: GAP },
  panel: { borderTopLeftRadius: 0, borderTopRightRadius: 0, borderTopWidth: 0, flex: 1 },
  sheet: { maxHeight: "90%" },
  title: { fontSize: 18, textAlign: "center" },
});
