import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";

export const styles = StyleSheet.create({
  address: { flex: 1, marginRight: SCREEN_PADDING },
  directions: { marginTop: 12, opacity: 0.5 },
  map: { marginVertical: SCREEN_PADDING },
  row: { alignItems: "center", flexDirection: "row" },
  section: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
});
