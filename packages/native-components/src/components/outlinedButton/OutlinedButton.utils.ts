import { getThemeColor, type Theme } from "../../utilities/theme";
import { PALETTE } from "./OutlinedButton.styles";

export const COLORS = {
  blue: "BLUE",
  green: "GREEN",
  pink: "PINK",
  yellow: "YELLOW",
} as const satisfies Record<string, Color>;

export type Color = keyof typeof PALETTE;

type ColorOptions = { color?: Color | null; isDisabled?: boolean | null; theme?: Theme };

/** The colour of the label and the icon. */
export const getContentColor = ({ color, isDisabled, theme }: ColorOptions): string | undefined =>
  isDisabled
    ? getThemeColor({ key: "components.outlinedButton.disabledTextColor", theme })
    : (color && PALETTE[color]) || PALETTE.PINK;
