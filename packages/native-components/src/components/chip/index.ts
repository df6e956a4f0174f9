import { withTheme } from "../../hooks/withTheme";
import { ChipView, COLORS } from "./Chip";

export const Chip = Object.assign(withTheme(ChipView), { COLORS });
