import dayjs from "dayjs";

type Period = { readonly cancelsAtPeriodEnd?: boolean | null; readonly currentPeriodEndTime?: number | null };

/** Says when a subscription renews or ends. The text has no date while the end of the period is unknown. */
export const getRenewalText = ({ cancelsAtPeriodEnd, currentPeriodEndTime }: Period): string => {
  const verb = cancelsAtPeriodEnd ? "Cancels" : "Renews";
  if (currentPeriodEndTime == null) return verb;
  return `${verb} ${dayjs.unix(currentPeriodEndTime).format("MMM DD, YYYY")}`;
};
