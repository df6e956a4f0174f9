import { withTheme } from "../../hooks/withTheme";
import { COLORS, PillView } from "./Pill";

/** A tag with a short text. */
export const Pill = Object.assign(withTheme(PillView), { COLORS });
