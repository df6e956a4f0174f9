import { View } from "react-native";
import type { PathProps, SvgProps } from "./types";

/** Browsers render SVG themselves and don't need the library that phones use. */
export const Svg = ({ children, height, style, viewBox, width }: SvgProps) => (
  <View aria-hidden style={[{ height, width }, style]}>
    <svg
      aria-hidden
      fill="none"
      height="100%"
      viewBox={viewBox}
      width="100%"
      xmlns="http://www.w3.org/2000/svg"
    >
      {children}
    </svg>
  </View>
);

export const Path = (props: PathProps) => <path {...props} />;
