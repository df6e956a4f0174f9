import { StyleSheet } from "react-native";
import { Path as NativePath, Svg as NativeSvg } from "react-native-svg";
import type { PathProps, SvgProps } from "./types";

/** Passes the size as a style: the `height` and `width` props of react-native-svg would override the caller's style. */
export const Svg = ({ height, style, width, ...props }: SvgProps) => (
  <NativeSvg fill="none" {...props} style={StyleSheet.flatten([{ height, width }, style])} />
);

export const Path = (props: PathProps) => <NativePath {...props} />;
