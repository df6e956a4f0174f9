export { calculateDistanceAsCrow } from "./calculateDistanceAsCrow";
export { getTownText } from "./getTownText";
export { getVisitsText } from "./getVisitsText";
export { MOST_PLACES, sortByDistance } from "./sortByDistance";
