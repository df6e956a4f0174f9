import { fragments } from "./ClassDetailCard.fragments";
import { ClassDetailCardDataLayer } from "./ClassDetailCardDataLayer";

export { ClassDetailList } from "./ClassDetailList";

export const ClassDetailCard = Object.assign(ClassDetailCardDataLayer, { fragments });
