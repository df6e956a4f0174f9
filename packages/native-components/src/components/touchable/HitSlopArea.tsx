import type { HitSlopAreaProps } from "./types";

/** Phones widen the touch area of a control by its `hitSlop` themselves. */
export const HitSlopArea = (_: HitSlopAreaProps) => null;
