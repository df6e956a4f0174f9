import { COLORS, Pill as PillView } from "./Pill";

/** A small tag with a short label. */
export const Pill = Object.assign(PillView, { COLORS });
