import { fragments } from "./ClassCard.fragments";
import { HEIGHT } from "./ClassCard.styles";
import { ClassCardDataLayer } from "./ClassCardDataLayer";

export type { ClassCardClass } from "./ClassCard.fragments";

/** A class in a list. A press opens the class's page. */
export const ClassCard = Object.assign(ClassCardDataLayer, { HEIGHT, fragments });
