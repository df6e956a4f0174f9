import { fragments } from "./ClassCard.fragments";
import { HEIGHT } from "./ClassCard.styles";
import { ClassCardDataLayer } from "./ClassCardDataLayer";

export type { ClassCardClass } from "./ClassCard.fragments";

/** One class in a list. A press opens its page. */
export const ClassCard = Object.assign(ClassCardDataLayer, { HEIGHT, fragments });
