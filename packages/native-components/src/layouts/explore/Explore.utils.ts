import { settings } from "@quorvale/device";
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

const REGION_MILES = 100;

const getRegionCenter = () => {
  const [latitude, longitude] = settings.REGIONAL_RAIL_CENTER.split(",").map(Number);
  return { latitude, longitude };
};

/**
 * Returns whether the user is in the region that has its own section on this screen. Also true while the
 * user's position is unknown.
 */
export const isInRegion = (geoLocation: ReturnType<GetGeoLocation>): boolean => {
  const distance = calculateDistanceAsCrow({ destination: getRegionCenter(), geoLocation });
  return distance === null || distance <= REGION_MILES;
};
