import { fragments } from "./GymCard.fragments";
import { DIMENSIONS, HEIGHT } from "./GymCard.styles";
import { GymCardDataLayer } from "./GymCardDataLayer";

export type { GymCardGym } from "./GymCard.fragments";

/** The card of a venue, for rails and lists. */
export const GymCard = Object.assign(GymCardDataLayer, { fragments, HEIGHT, DIMENSIONS });
