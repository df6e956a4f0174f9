/*
 * Picks the color of a contained button's label and icon from its color name and disabled flag.
 * The disabled state wins over the color; a null or missing color gets the same white as the
 * non-gray ones.
 */
import { colors } from "@quorvale/colors";
import { getThemeColor, type Theme } from "../../utilities/theme";

export const COLORS = {
  blue: "BLUE",
  gray: "GRAY",
  green: "GREEN",
  pink: "PINK",
  yellow: "YELLOW",
} as const;

export type Color = (typeof COLORS)[keyof typeof COLORS];

type ColorOptions = { color?: Color | null; isDisabled?: boolean | null; theme?: Theme };

/** Returns the color of the label and the icon. */
export const getContentColor = ({ color, isDisabled, theme }: ColorOptions): string | undefined => {
  if (isDisabled) return getThemeColor({ key: "components.containedButton.disabledTextColor", theme });
  return color === COLORS.gray ? getThemeColor({ key: "text", theme }) : colors.white[900];
};
