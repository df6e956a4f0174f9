import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { ImageSlider } from "../imageSlider";

export const styles = StyleSheet.create({
  keyInfo: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
  line: { height: 10, marginBottom: 9 },
  name: { height: 17, marginBottom: 19, marginTop: 5, width: 242 },
  photo: { borderRadius: 0, height: ImageSlider.HEIGHT },
  row: { flexDirection: "row", gap: 15 },
  visits: { height: 10, marginBottom: 14, width: 196 },
});
