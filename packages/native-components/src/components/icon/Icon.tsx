/*
 * Draws a named icon as an SVG, with one `Path` for each of its path strings. `getPathFill` picks
 * the fill for each path by its index, as an icon can have more than one color.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { Path, Svg } from "../svg";
import { getPathFill, type IconName } from "./Icon.utils";
import { icons } from "./icons";

export type IconProps = {
  name: IconName;
  /** Defaults to the theme's text color. */
  color?: string | null;
  height?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The view box stays 24 by 24 whatever the size, so the paths scale along: at 60 by 60 they are
 * drawn 2.5 times as large. The path string is also the key, so an icon can't contain the same
 * path twice.
 */
export const Icon = ({ name, color, height = 24, width = 24, style }: IconProps) => {
  const theme = useTheme();
  return (
    <Svg height={height} style={style} viewBox="0 0 24 24" width={width}>
      {icons[name].paths.map((path, index) => (
        <Path d={path} fill={getPathFill({ color, index, name, theme })} key={path} />
      ))}
    </Svg>
  );
};
