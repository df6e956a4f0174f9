import { fragments } from "./ClassInstanceCard.fragments";
import { ClassInstanceCardDataLayer } from "./ClassInstanceCardDataLayer";

export type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";
export { CORNER_RADIUS, cardStyles, getCardPictureUrl } from "./cardPicture";

/** A scheduled class in its instructor's lists. */
export const ClassInstanceCard = Object.assign(ClassInstanceCardDataLayer, { fragments });
