/*
 * Holds the legacy button's colors, sizes and dimensions, and derives the color of its content
 * from them. The names are shared with the stylesheet, and the types come from the constants, so
 * the compiler reports a size without dimensions.
 */
import { colors } from "@quorvale/colors";
import { getThemeColor, type Theme } from "../../utilities/theme";

/**
 * Each key equals its value, because `Color` is built from the keys while callers pass the values.
 * A new color also needs an entry in the button's stylesheet.
 */
export const COLORS = {
  blue: "blue",
  gold: "gold",
  green: "green",
  orange: "orange",
  pink: "pink",
  transparent: "transparent",
  transparentWhite: "transparentWhite",
  white: "white",
  whitePink: "whitePink",
} as const;

export const SIZES = { large: "large", medium: "medium", small: "small" } as const;

export type Color = keyof typeof COLORS;
export type Size = keyof typeof SIZES;

/** Dimensions in points. `verticalHitSlop` extends the press area to a height of 44 points. */
export const DIMENSIONS = {
  large: { fontSize: 18, gap: 9, imageSize: 21, verticalHitSlop: 0 },
  medium: { fontSize: 12, gap: 7, imageSize: 15, verticalHitSlop: 3 },
  small: { fontSize: 12, gap: 5, imageSize: 12, verticalHitSlop: 6 },
} as const satisfies Record<Size, object>;

/** Returns the color of the label and the images. */
export const getContentColor = ({
  color,
  isDisabled,
  theme,
}: {
  color: Color;
  isDisabled: boolean;
  theme?: Theme;
}): string | undefined => {
  // Checked before the colors, so that a disabled button looks the same whatever its color. Only
  // transparent differs: it has no fill and uses the text color of outlined buttons, while pink,
  // for example, uses that of contained buttons.
  if (isDisabled) {
    const widget = color === COLORS.transparent ? "outlinedButton" : "containedButton";
    return getThemeColor({ key: `components.${widget}.disabledTextColor`, theme });
  }
  // Follows the theme, because the screen shows through. The colors below are fixed, like the
  // fills they lie on.
  if (color === COLORS.transparent) return getThemeColor({ key: "text", theme });
  if (color === COLORS.white) return colors.blue[900];
  // The colors not handled above, such as gold or green, get white content.
  return color === COLORS.whitePink ? colors.pink[600] : colors.white[900];
};
