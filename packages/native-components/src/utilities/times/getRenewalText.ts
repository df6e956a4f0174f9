import dayjs from "dayjs";

type Period = { readonly cancelsAtPeriodEnd?: boolean | null; readonly currentPeriodEndTime?: number | null };

/** When a subscription renews or ends; without a date while the end of its period is unknown. */
export const getRenewalText = ({ cancelsAtPeriodEnd, currentPeriodEndTime }: Period): string => {
  const verb = cancelsAtPeriodEnd ? "Cancels" : "Renews";
  if (currentPeriodEndTime == null) return verb;
  return `${verb} ${dayjs.unix(currentPeriodEndTime).format("MMM DD, YYYY")}`;
};
