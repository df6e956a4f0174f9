export { calculateDistanceAsCrow } from "./calculateDistanceAsCrow";
export { getTownText } from "./getTownText";
export { getVisitsText } from "./getVisitsText";
export { sortByDistance } from "./sortByDistance";
