import type { TouchAreaProps } from "./types";

/** Phones widen the touch area of a control by its `hitSlop` themselves. */
export const TouchArea = (_: TouchAreaProps) => null;
