export { calculateDistanceAsCrow } from "./calculateDistanceAsCrow";
export { getTownText } from "./getTownText";
