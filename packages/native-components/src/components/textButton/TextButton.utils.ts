import { getThemeColor, type Theme } from "../../utilities/theme";
import { PALETTE } from "./TextButton.styles";

export const COLORS = {
  blue: "BLUE",
  green: "GREEN",
  pink: "PINK",
  red: "RED",
  yellow: "YELLOW",
} as const satisfies Record<string, Color>;

export const ICON_TYPES = { leading: "LEADING", none: "NONE", trailing: "TRAILING" } as const;

export type Color = keyof typeof PALETTE;
export type IconType = (typeof ICON_TYPES)[keyof typeof ICON_TYPES];

type ColorOptions = { color?: Color | null; isDisabled?: boolean | null; theme?: Theme };

/** The colour of the label and the icon. */
export const getContentColor = ({ color, isDisabled, theme }: ColorOptions): string | undefined =>
  isDisabled
    ? getThemeColor({ key: "components.textButton.disabledTextColor", theme })
    : (color && PALETTE[color]) || PALETTE.PINK;
