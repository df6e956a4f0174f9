import { settings } from "@quorvale/device";
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

const REGION_MILES = 100;

const getRegionCenter = () => {
  const [latitude, longitude] = settings.REGIONAL_RAIL_CENTER.split(",").map(Number);
  return { latitude, longitude };
};

/**
 * Returns whether the user is in the region for which the Explore screen has a section of its own. Also true while their position
 * is unknown.
 */
export const isInRegion = (geoLocation: ReturnType<GetGeoLocation>): boolean => {
  const distance = calculateDistanceAsCrow({ destination: getRegionCenter(), geoLocation });
  return distance === null || distance <= REGION_MILES;
};
