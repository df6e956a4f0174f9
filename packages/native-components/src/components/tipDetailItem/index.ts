import { fragments } from "./TipDetailItem.fragments";
import { TipDetailItemDataLayer } from "./TipDetailItemDataLayer";

/** A tip from one member: the amount and the comment. */
export const TipDetailItem = Object.assign(TipDetailItemDataLayer, { fragments });
