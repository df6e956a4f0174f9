export { calculateDistanceAsCrow } from "./calculateDistanceAsCrow";
export { getCityDistanceText } from "./getCityDistanceText";
export { getRemainingVisitsText } from "./getRemainingVisitsText";
export { MAX_PLACES, sortByDistance } from "./sortByDistance";
