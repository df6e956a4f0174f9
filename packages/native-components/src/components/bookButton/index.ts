import { fragments } from "./BookButton.fragments";
import { BookButtonDataLayer } from "./BookButtonDataLayer";

/** Books, buys, saves or gives up one class. */
export const BookButton = Object.assign(BookButtonDataLayer, { fragments });
