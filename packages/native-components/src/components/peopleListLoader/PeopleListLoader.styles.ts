import { StyleSheet } from "react-native";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../utilities/platform";

const BORDER_INSET = 69;

export const styles = StyleSheet.create({
  loadingRow: { alignItems: "center", flexDirection: "row", justifyContent: "space-between", marginTop: 34 },
  loadingLeftColumn: { alignItems: "center", flexDirection: "row", justifyContent: "space-between" },
  loadingPhoto: { borderRadius: 20, height: 40, marginRight: 11, width: 40 },
  loadingUser: { flexDirection: "column" },
  loadingName: { height: 11, marginBottom: 7, width: 111 },
  loadingCity: { height: 7, width: 70 },
  loadingButton: { height: 32, width: 92 },
  loadingBorderWrapper: {
    alignItems: "flex-end",
    flexDirection: "column",
    marginLeft: -SCREEN_PADDING,
    marginTop: 12,
    width: SCREEN_WIDTH,
  },
  loadingBorder: { height: 1, width: SCREEN_WIDTH - BORDER_INSET },
});
