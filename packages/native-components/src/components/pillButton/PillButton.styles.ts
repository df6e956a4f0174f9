import { StyleSheet } from "react-native";

export const HEIGHT = 48;
export const CONDENSED_HEIGHT = 40;

/**
 * Creates the styles of a button's frame. A border reduces the padding, so that all buttons have the same
 * size.
 */
const createFrameStyles = (borderWidth: number) => {
  const createFrameStyle = (height: number, inset: number) =>
    ({
      alignItems: "center",
      borderRadius: HEIGHT / 2,
      borderWidth,
      flexDirection: "row",
      justifyContent: "center",
      minHeight: height,
      paddingHorizontal: inset - borderWidth,
      paddingVertical: 6 - borderWidth,
    }) as const;
  return StyleSheet.create({
    condensed: createFrameStyle(CONDENSED_HEIGHT, 20),
    condensedIcon: createFrameStyle(CONDENSED_HEIGHT, 10),
    medium: createFrameStyle(HEIGHT, 28),
    mediumIcon: createFrameStyle(HEIGHT, 12),
  });
};

export const frames = { bordered: createFrameStyles(2), plain: createFrameStyles(0) };

export const styles = StyleSheet.create({ fullWidth: { flex: 1 } });
