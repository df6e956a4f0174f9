import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { ContactImage } from "../contactImage";

/** Places the badge over the lower right corner of the photo. */
const getBadgeStyle = (photoSize: number, size: number) => ({
  borderRadius: size,
  height: size,
  left: photoSize - size,
  width: size,
});

export const badgeStyles = {
  huge: getBadgeStyle(ContactImage.HUGE, 32),
  large: getBadgeStyle(ContactImage.LARGE, 21),
};

export const iconSizes = { huge: { height: 15, width: 18 }, large: { height: 10, width: 12 } };

export const styles = StyleSheet.create({
  badge: {
    alignItems: "center",
    backgroundColor: colors.blue[900],
    borderColor: colors.white[900],
    borderWidth: 1,
    bottom: 0,
    justifyContent: "center",
    position: "absolute",
  },
  uploading: { opacity: 0.5 },
});
