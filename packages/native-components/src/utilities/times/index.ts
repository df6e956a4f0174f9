export { getDuration } from "./getDuration";
export { getRenewalText } from "./getRenewalText";
export { getTimeRange } from "./getTimeRange";
