import { StyleSheet } from "react-native";

const PHOTO_SIZE = 60;

export const styles = StyleSheet.create({
  line: { alignItems: "center", flexDirection: "row", gap: 12 },
  lineStart: { flex: 1 },
  missing: { opacity: 0.25 },
  photo: { borderRadius: 4, height: PHOTO_SIZE, width: PHOTO_SIZE },
});
