import { StyleSheet } from "react-native";
import { CloseButton } from "../closeButton";

export const styles = StyleSheet.create({
  applyBar: { alignItems: "center", marginBottom: 44 },
  closeButton: { position: "absolute", right: 20, top: 0 },
  title: { fontSize: 12, letterSpacing: -0.4, lineHeight: CloseButton.HEIGHT, marginBottom: 74 },
  top: { alignItems: "center", marginTop: 20 },
});
