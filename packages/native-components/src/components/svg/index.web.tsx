import { getElementStyles } from "../../utilities/elementStyles";
import type { PathProps, SvgProps } from "./types";

const KEPT_SIZE = { flexShrink: 0 };

/** A browser draws these itself, without the library that phones need for it. */
export const Svg = ({ children, height, style, viewBox, width }: SvgProps) => (
  <svg
    aria-hidden
    fill="none"
    viewBox={viewBox}
    xmlns="http://www.w3.org/2000/svg"
    {...getElementStyles([KEPT_SIZE, { height, width }, style])}
  >
    {children}
  </svg>
);

export const Path = (props: PathProps) => <path {...props} />;
