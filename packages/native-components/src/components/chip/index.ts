import { Chip as ChipView, COLORS } from "./Chip";

export const Chip = Object.assign(ChipView, { COLORS });
