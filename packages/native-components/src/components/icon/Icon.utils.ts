import { colors } from "@quorvale/colors";
import { getThemeColor, type Theme } from "../../utilities/theme";
import { icons } from "./icons";

export type IconName = keyof typeof icons;

export const NAMES = Object.fromEntries(Object.keys(icons).map((name) => [name, name])) as {
  readonly [Name in IconName]: Name;
};

type PathFillOptions = { color?: string | null; index: number; name: IconName; theme?: Theme };

/** Returns the color for one path of an icon. The colored crown always keeps its own two colors. */
export const getPathFill = ({ color, index, name, theme }: PathFillOptions): string | undefined => {
  if (name === NAMES.crownColored) return index === 0 ? colors.pink[600] : colors.yellow[600];
  return color ?? getThemeColor({ key: "text", theme });
};
