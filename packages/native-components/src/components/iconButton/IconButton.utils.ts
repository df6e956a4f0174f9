/*
 * Defines the button types and picks the icon's color for each.
 */
import { colors } from "@quorvale/colors";
import { getThemeColor, type Theme } from "../../utilities/theme";

export const TYPES = { contained: "CONTAINED", outlined: "OUTLINED", standard: "STANDARD" } as const;

export type Type = (typeof TYPES)[keyof typeof TYPES];

/**
 * Needs an entry for each type, as the lookup below has no fallback.
 */
const DISABLED_COLORS = {
  CONTAINED: "components.iconButton.containedDisabledIconColor",
  OUTLINED: "components.iconButton.outlinedDisabledIconColor",
  STANDARD: "components.iconButton.standardDisabledIconColor",
} as const;

type ColorOptions = { isDisabled?: boolean | null; theme?: Theme; type: Type };

/**
 * The disabled check comes first, so a disabled standard button gets its theme color and not the
 * pink. Enabled buttons of the other types use the theme's text color.
 */
export const getIconColor = ({ isDisabled, theme, type }: ColorOptions): string | undefined => {
  if (isDisabled) return getThemeColor({ key: DISABLED_COLORS[type], theme });
  return type === TYPES.standard ? colors.pink[600] : getThemeColor({ key: "text", theme });
};
