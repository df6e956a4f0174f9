import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Path, Svg } from "../svg";
import { ServerPicture } from "./ServerPicture";

/**
 * An icon in a box of 24 by 24, or the URL of a picture on the server. An icon's own `color` is only used if
 * `shouldTint` is false.
 */
export type PictureSource =
  | { readonly color?: string; readonly paths: readonly string[] }
  | { readonly color?: undefined; readonly uri: string };

/** The style of the box around the picture. `tintColor` applies to the picture itself. */
export type PictureStyle = ViewStyle & { tintColor?: string };

type PictureProps = {
  source: PictureSource;
  /** Defaults to the theme's text color. */
  color?: string | null;
  height: number;
  /**
   * Whether the picture takes `color` instead of its own colors. True by default. An icon without a color of
   * its own always takes `color`.
   */
  shouldTint?: boolean;
  width: number;
  style?: StyleProp<PictureStyle>;
};

/** A small picture, in one color unless `shouldTint` is false. */
export const Picture = ({ source, color, height, shouldTint = true, width, style }: PictureProps) => {
  const theme = useTheme();
  const tint = color ?? getThemeColor({ key: "text", theme });
  const ownColor = "uri" in source ? undefined : (source.color ?? tint);
  const { tintColor = shouldTint ? tint : ownColor, ...boxStyle } = StyleSheet.flatten(style) ?? {};
  if ("uri" in source) {
    return (
      <View aria-hidden style={[{ height, width }, boxStyle]}>
        <ServerPicture color={tintColor} uri={source.uri} />
      </View>
    );
  }
  return (
    <Svg height={height} style={boxStyle} viewBox="0 0 24 24" width={width}>
      {source.paths.map((path) => (
        <Path d={path} fill={tintColor} key={path} />
      ))}
    </Svg>
  );
};
