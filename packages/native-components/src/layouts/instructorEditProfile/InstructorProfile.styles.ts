import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { ContactImage } from "../../components/contactImage";

const ICON_SIZE = 24;

export const styles = StyleSheet.create({
  changePhoto: { color: colors.blue[900], fontSize: 12, marginTop: 12, textAlign: "center" },
  fieldTitle: { color: colors.blue[600], fontSize: 14 },
  linkRow: { alignItems: "center", flexDirection: "row", gap: 12 },
  linkText: { flex: 1 },
  photo: { alignItems: "center", paddingVertical: 24 },
  placeholder: {
    left: (ContactImage.HUGE - ICON_SIZE) / 2,
    position: "absolute",
    top: (ContactImage.HUGE - ICON_SIZE) / 2,
  },
  privateValue: { fontSize: 14, opacity: 0.5 },
  value: { fontSize: 14, lineHeight: 20, paddingVertical: 16 },
});

export const placeholderSize = { height: ICON_SIZE, width: ICON_SIZE };
