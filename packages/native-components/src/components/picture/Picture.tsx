import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Path, Svg } from "../svg";
import { ServerPicture } from "./ServerPicture";

/**
 * An icon in a box of 24 by 24, or the URL of a picture on the server. To use an icon's own `color`, pass it
 * on as the `color` prop.
 */
export type PictureSource =
  | { readonly color?: string; readonly paths: readonly string[] }
  | { readonly color?: undefined; readonly uri: string };

/** The style of the box around the picture. `tintColor` applies to the picture itself. */
export type PictureStyle = ViewStyle & { tintColor?: string };

type PictureProps = {
  source: PictureSource;
  /** If undefined, a picture from the server keeps its own colors. */
  color: string | undefined;
  height: number;
  width: number;
  style?: StyleProp<PictureStyle>;
};

/** A small picture in one color. */
export const Picture = ({ source, color, height, width, style }: PictureProps) => {
  const { tintColor = color, ...boxStyle } = StyleSheet.flatten(style) ?? {};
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
