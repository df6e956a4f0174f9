import { COLORS, Pill as PillView } from "./Pill";

/** A tag with a short text. */
export const Pill = Object.assign(PillView, { COLORS });
