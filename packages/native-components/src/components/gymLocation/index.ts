import { fragments, GymLocationDataLayer, partial } from "./GymLocationDataLayer";

export { generateOpenLocationInMapsApp } from "./GymLocation.utils";

export const GymLocation = Object.assign(GymLocationDataLayer, { fragments, partial });
