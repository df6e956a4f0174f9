import { View } from "react-native";
import type { PathProps, SvgProps } from "./types";

/** A browser draws these itself, without the library that phones need for it. */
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
