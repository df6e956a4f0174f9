export { NEARBY_MILES, useGeoLocation } from "./useGeoLocation";
export { useGeoLocationWithTimeout } from "./useGeoLocationWithTimeout";
