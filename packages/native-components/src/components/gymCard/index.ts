import { fragments } from "./GymCard.fragments";
import { GAP, HEIGHT, PHOTOS } from "./GymCard.styles";
import { GymCardDataLayer } from "./GymCardDataLayer";

export type { GymCardGym } from "./GymCard.fragments";

/** The widths of the cards of a rail, each with the gap to the next one. */
const WIDTHS = { compact: PHOTOS.compact.width + GAP, horizontal: PHOTOS.horizontal.width + GAP };

/** A venue: in a rail, or as a row of a list. */
export const GymCard = Object.assign(GymCardDataLayer, { fragments, HEIGHT, WIDTHS });
