export { getComingDays } from "./getComingDays";
export { type DaySection, getDaySections } from "./getDaySections";
export { getDuration } from "./getDuration";
export { getLongDate } from "./getLongDate";
export { getMessageTime } from "./getMessageTime";
export { getMonth } from "./getMonth";
export { getRenewalText } from "./getRenewalText";
export { getTimeRange } from "./getTimeRange";
