/*
 * Exposes the data layer as the header, with its fragments attached.
 */
import { fragments } from "./Header.fragments";
import { HeaderDataLayer } from "./HeaderDataLayer";

export const Header = Object.assign(HeaderDataLayer, { fragments });
