import dayjs from "dayjs";

/** Returns a date such as "March 05, 2021". */
export const formatLongDate = (time: number): string => dayjs.unix(time).format("MMMM DD, YYYY");
