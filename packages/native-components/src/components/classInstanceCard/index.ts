import { fragments } from "./ClassInstanceCard.fragments";
import { ClassInstanceCardDataLayer } from "./ClassInstanceCardDataLayer";

export type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";
export { CORNER_RADIUS, cardStyles, getCroppedPictureUrl } from "./cardPicture";

/** A row for a scheduled class, in the lists that its instructor sees. */
export const ClassInstanceCard = Object.assign(ClassInstanceCardDataLayer, { fragments });
