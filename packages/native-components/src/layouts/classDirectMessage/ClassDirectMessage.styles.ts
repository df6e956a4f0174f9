import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

// The minimum heights keep the message field in place while the content above it loads.
export const styles = StyleSheet.create({
  about: { minHeight: 50 },
  chips: { marginVertical: 24, minHeight: 85 },
  content: { padding: SCREEN_PADDING },
  field: { marginBottom: 24 },
  hint: { marginBottom: 24, opacity: 0.5, textAlign: "center" },
  text: { textAlign: "center" },
});
