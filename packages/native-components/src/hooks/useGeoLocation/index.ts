export { useFirstGeoLocation } from "./useFirstGeoLocation";
export { NEARBY, useGeoLocation } from "./useGeoLocation";
