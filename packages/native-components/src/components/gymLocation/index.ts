import { fragments, partial } from "./GymLocation.fragments";
import { GymLocationDataLayer } from "./GymLocationDataLayer";

export { generateOpenLocationInMapsApp } from "./GymLocation.utils";

/** The address and the map of a venue, on the pages of venues and classes. Loads its own data. */
export const GymLocation = Object.assign(GymLocationDataLayer, { fragments, partial });
