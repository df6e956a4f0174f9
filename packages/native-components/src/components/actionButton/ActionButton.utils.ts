import { NAMED_COLORS } from "../../utilities/namedColors";
import { getThemeColor, type Theme } from "../../utilities/theme";

export const COLORS = {
  black: "BLACK",
  blue: "BLUE",
  gray: "GRAY",
  green: "GREEN",
  pink: "PINK",
  yellow: "YELLOW",
} as const;

export type Color = (typeof COLORS)[keyof typeof COLORS];

type ColorOptions = {
  /** Overrides the theme's color. Ignored while the button is disabled. */
  color?: Color | null;
  isDisabled?: boolean | null;
  isPressed: boolean;
  theme?: Theme;
};

/** Returns the color of the icon or the caption. */
export const getContentColor = ({
  color,
  isDisabled,
  isPressed,
  theme,
}: ColorOptions): string | undefined => {
  if (isDisabled) return getThemeColor({ key: "components.actionButton.disabledTextColor", theme });
  if (color) return NAMED_COLORS[color];
  const key = isPressed ? "components.actionButton.pressedTextColor" : "components.actionButton.textColor";
  return getThemeColor({ key, theme });
};
