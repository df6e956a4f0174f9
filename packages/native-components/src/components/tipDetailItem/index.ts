import { fragments } from "./TipDetailItem.fragments";
import { TipDetailItemDataLayer } from "./TipDetailItemDataLayer";

/** What one member gave. */
export const TipDetailItem = Object.assign(TipDetailItemDataLayer, { fragments });
