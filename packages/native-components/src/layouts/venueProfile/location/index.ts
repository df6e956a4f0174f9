import { Location as LocationView } from "./Location";
import { fragments } from "./Location.fragments";

export const Location = Object.assign(LocationView, { fragments });
