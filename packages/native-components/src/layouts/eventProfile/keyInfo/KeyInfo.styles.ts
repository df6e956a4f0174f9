import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  // The first button's touch area is wider than its caption. The margin aligns the caption with the other
  // texts.
  actions: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", gap: 16, marginLeft: -10 },
  // If there is a chat, "Stream Chat" is the first button. Its caption is as wide as its touch area, so it
  // needs no margin.
  actionsWithChat: { marginLeft: 0 },
  activity: { marginTop: 12 },
  bookButton: { minWidth: 200 },
  bookingCode: { marginTop: 12, textAlign: "center" },
  cancelled: { textDecorationLine: "line-through" },
  cancellation: { color: "#EB3A3F", marginTop: 8 },
  columns: { flexDirection: "row", gap: SCREEN_PADDING },
  container: { paddingBottom: 16, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
  format: { marginLeft: 6 },
  host: { color: colors.pink[600], marginLeft: 6 },
  name: { marginTop: 8 },
  row: { alignItems: "center", flexDirection: "row", marginTop: 8 },
  text: { marginTop: 8 },
  texts: { flex: 1 },
});
