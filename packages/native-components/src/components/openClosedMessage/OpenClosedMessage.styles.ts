import { StyleSheet } from "react-native";

export const styles = StyleSheet.create({
  row: { alignItems: "center", flexDirection: "row" },
  light: { opacity: 0.8 },
  open: { color: "rgba(65, 187, 141, 0.8)" },
  openStrong: { color: "#358969" },
  closed: { color: "rgba(238, 113, 126, 0.8)" },
  closedStrong: { color: "#AA264E" },
});
