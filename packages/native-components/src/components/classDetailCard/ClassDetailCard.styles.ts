import { StyleSheet } from "react-native";

const PADDING = 16;
export const PHOTO_SIZE = 90;
const DOTS_SIZE = 24;

export const styles = StyleSheet.create({
  description: { fontSize: 12, marginBottom: 8, marginTop: 4, opacity: 0.8 },
  name: { fontSize: 14 },
  options: { position: "absolute", right: PADDING, top: PADDING },
  photo: { borderRadius: 4, height: PHOTO_SIZE, width: PHOTO_SIZE },
  row: { flexDirection: "row", gap: 12, padding: PADDING },
  texts: { flex: 1 },
  textsBesideOptions: { paddingRight: DOTS_SIZE },
});
