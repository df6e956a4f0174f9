export { useGeoLocation } from "./useGeoLocation";
