export { GeoLocation } from "./GeoLocation";
