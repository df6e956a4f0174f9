import { fragments, partial } from "./GymLocation.fragments";
import { GymLocationDataLayer } from "./GymLocationDataLayer";

export { generateOpenLocationInMapsApp } from "./GymLocation.utils";

export const GymLocation = Object.assign(GymLocationDataLayer, { fragments, partial });
