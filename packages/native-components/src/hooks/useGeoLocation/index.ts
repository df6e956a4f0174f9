export { useFirstGeoLocation } from "./useFirstGeoLocation";
export { useGeoLocation } from "./useGeoLocation";
