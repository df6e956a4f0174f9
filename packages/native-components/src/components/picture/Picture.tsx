import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Path, Svg } from "../svg";
import { ServerPicture } from "./ServerPicture";

/**
 * A drawing in a box of 24 by 24, whose `color` is for places that don't give it one of theirs, or a picture of the
 * server by its address.
 */
export type PictureSource =
  | { readonly color?: string; readonly paths: readonly string[] }
  | { readonly color?: undefined; readonly uri: string };

/** What lies around the picture, and `tintColor` for the picture itself. */
export type PictureStyle = ViewStyle & { tintColor?: string };

type PictureProps = {
  source: PictureSource;
  /** Without one a picture of the server keeps its own colours. */
  color: string | undefined;
  height: number;
  width: number;
  style?: StyleProp<PictureStyle>;
};

/** A small picture in one colour. */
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
