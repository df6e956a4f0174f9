export { getComingDays } from "./getComingDays";
export { type DaySection, getDaySections } from "./getDaySections";
export { getDuration } from "./getDuration";
export { getRenewalText } from "./getRenewalText";
export { getTimeRange } from "./getTimeRange";
