import type { HitSlopAreaProps } from "./types";

/** Renders nothing, because phones support `hitSlop` themselves. */
export const HitSlopArea = (_: HitSlopAreaProps) => null;
