import { fragments } from "./BookButton.fragments";
import { BookButtonDataLayer } from "./BookButtonDataLayer";

/** A button that books, buys or saves a class, or cancels its booking. */
export const BookButton = Object.assign(BookButtonDataLayer, { fragments });
