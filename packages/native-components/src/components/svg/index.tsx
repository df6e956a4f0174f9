import { Path as NativePath, Svg as NativeSvg } from "react-native-svg";
import type { PathProps, SvgProps } from "./types";

export const Svg = (props: SvgProps) => <NativeSvg fill="none" {...props} />;

export const Path = (props: PathProps) => <NativePath {...props} />;
