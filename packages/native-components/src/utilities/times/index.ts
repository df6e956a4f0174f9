export { getComingDays } from "./getComingDays";
export { type DaySection, getDaySections } from "./getDaySections";
export { getDuration } from "./getDuration";
export { getMessageTime } from "./getMessageTime";
export { getRenewalText } from "./getRenewalText";
export { getTimeRange } from "./getTimeRange";
