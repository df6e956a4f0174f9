import { StyleSheet } from "react-native";
import { Path as NativePath, Svg as NativeSvg } from "react-native-svg";
import type { PathProps, SvgProps } from "./types";

/** The size is a style here. As props, `height` and `width` would override the caller's style. */
export const Svg = ({ height, style, width, ...props }: SvgProps) => (
  <NativeSvg fill="none" {...props} style={StyleSheet.flatten([{ height, width }, style])} />
);

export const Path = (props: PathProps) => <NativePath {...props} />;
