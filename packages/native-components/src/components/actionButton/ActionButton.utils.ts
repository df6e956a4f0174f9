import { getThemeColor, type Theme } from "../../utilities/theme";
import { PALETTE } from "./ActionButton.styles";

export const COLORS = {
  black: "BLACK",
  blue: "BLUE",
  gray: "GRAY",
  green: "GREEN",
  pink: "PINK",
  yellow: "YELLOW",
} as const satisfies Record<string, Color>;

export type Color = keyof typeof PALETTE;

type ButtonState = { isDisabled?: boolean | null; isPressed: boolean };

export const getIconColor = ({
  iconColor,
  isDisabled,
  isPressed,
  theme,
}: ButtonState & { iconColor?: Color | null; theme?: Theme }): string | undefined => {
  if (isDisabled) return getThemeColor({ key: "components.actionButton.disabledTextColor", theme });
  if (iconColor) return PALETTE[iconColor];
  const key = isPressed ? "components.actionButton.pressedTextColor" : "components.actionButton.textColor";
  return getThemeColor({ key, theme });
};

export const getTextStyleKeys = ({
  isDisabled,
  isPressed,
  textColor,
}: ButtonState & { textColor?: Color | null }) =>
  ["text", isPressed && !textColor && "textPressed", isDisabled ? "textDisabled" : textColor] as const;
