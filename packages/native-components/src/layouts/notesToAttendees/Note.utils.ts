import dayjs from "dayjs";

/** Fri, Mar 12, 2021 @ 6:30 PM */
export const getStartText = (startTime: number): string =>
  dayjs.unix(startTime).format("ddd, MMM D, YYYY @ h:mm A");

export const getChangeNotice = (total: number): string =>
  `Your ${total} attendees will be notified about these changes`;

export const getCancelNotice = (total: number, format: string | null): string =>
  format === "IN_PERSON"
    ? `Your ${total} attendees will be notified and refunded in full if you cancel this in-person event.`
    : `Your ${total} attendees will be notified if you cancel this online event.`;
