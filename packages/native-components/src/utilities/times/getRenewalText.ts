import dayjs from "dayjs";

type Period = { readonly cancelsAtPeriodEnd?: boolean | null; readonly currentPeriodEndTime?: number | null };

/**
 * Returns when a subscription renews or ends, as in "Renews May 05, 2021". If the end of the current period
 * is unknown, the text has no date.
 */
export const getRenewalText = ({ cancelsAtPeriodEnd, currentPeriodEndTime }: Period): string => {
  const verb = cancelsAtPeriodEnd ? "Cancels" : "Renews";
  if (currentPeriodEndTime == null) return verb;
  return `${verb} ${dayjs.unix(currentPeriodEndTime).format("MMM DD, YYYY")}`;
};
