import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

export const styles = StyleSheet.create({
  chips: { marginVertical: 24, minHeight: 40 },
  content: { padding: SCREEN_PADDING },
  field: { marginBottom: 24 },
  hint: { marginBottom: 24, opacity: 0.5, textAlign: "center" },
  text: { textAlign: "center" },
});
