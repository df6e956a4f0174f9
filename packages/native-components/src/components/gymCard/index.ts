import { fragments } from "./GymCard.fragments";
import { DIMENSIONS, HEIGHT } from "./GymCard.styles";
import { GymCardDataLayer } from "./GymCardDataLayer";

export type { GymCardGym } from "./GymCard.fragments";

/** A venue: in a rail, or as a row of a list. */
export const GymCard = Object.assign(GymCardDataLayer, { fragments, HEIGHT, DIMENSIONS });
