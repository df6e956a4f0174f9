export { calculateDistanceAsCrow } from "./calculateDistanceAsCrow";
export { getCityDistanceText } from "./getCityDistanceText";
export { getVisitsText } from "./getVisitsText";
export { MAX_PLACES, sortByDistance } from "./sortByDistance";
