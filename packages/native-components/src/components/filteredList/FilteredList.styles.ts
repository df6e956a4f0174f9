import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  clear: { color: colors.blue[900] },
  content: { flexGrow: 1, paddingBottom: 120 },
  empty: { paddingVertical: 40 },
  placeholder: { borderRadius: 12, marginBottom: SCREEN_PADDING, marginHorizontal: SCREEN_PADDING },
  showMore: { alignItems: "center", paddingBottom: SCREEN_PADDING },
});
