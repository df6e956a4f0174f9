import type { StyleProp, ViewStyle } from "react-native";
import { Path, Svg } from "../svg";

/** A drawing in a box of 24 by 24. Its `color` is for places that don't give it one of theirs. */
export type PictureSource = { readonly color?: string; readonly paths: readonly string[] };

type PictureProps = {
  source: PictureSource;
  color: string | undefined;
  height: number;
  width: number;
  style?: StyleProp<ViewStyle>;
};

/** One of the small pictures of `assets`, in one colour. */
export const Picture = ({ source, color, height, width, style }: PictureProps) => (
  <Svg height={height} style={style} viewBox="0 0 24 24" width={width}>
    {source.paths.map((path) => (
      <Path d={path} fill={color} key={path} />
    ))}
  </Svg>
);
