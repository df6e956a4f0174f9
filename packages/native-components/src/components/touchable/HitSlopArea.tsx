import type { HitSlopAreaProps } from "./types";

/** Not needed on phones, which support `hitSlop` themselves. */
export const HitSlopArea = (_: HitSlopAreaProps) => null;
