export { GATHERING_TIME } from "./gathering";
export { getComingDays } from "./getComingDays";
export { getDuration } from "./getDuration";
export { getLongDate } from "./getLongDate";
export { getMessageTime } from "./getMessageTime";
export { getMonth } from "./getMonth";
export { getRenewalText } from "./getRenewalText";
export { getTimeRange } from "./getTimeRange";
export { getDaySections, getTimeSections, type TimeSection } from "./getTimeSections";
