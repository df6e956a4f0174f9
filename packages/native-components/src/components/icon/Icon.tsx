import type { StyleProp, ViewStyle } from "react-native";
import { withTheme } from "../../hooks/withTheme";
import type { Theme } from "../../utilities/theme";
import { Path, Svg } from "../svg";
import { getPathFill, type IconName } from "./Icon.utils";
import { icons } from "./icons";

export type IconProps = {
  name: IconName;
  /** The theme's text colour when there is none. */
  color?: string | null;
  height?: number;
  width?: number;
  style?: StyleProp<ViewStyle>;
  theme?: Theme;
};

const IconView = ({ name, color, height = 24, width = 24, style, theme }: IconProps) => (
  <Svg height={height} style={style} viewBox="0 0 24 24" width={width}>
    {icons[name].paths.map((path, index) => (
      <Path d={path} fill={getPathFill({ color, index, name, theme })} key={path} />
    ))}
  </Svg>
);

export const Icon = withTheme(IconView);
