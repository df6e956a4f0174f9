import dayjs from "dayjs";
import type { Visit } from "./ActivityDetails.operations";

const PROMPT_DELAY_SECONDS = 10 * 60;

/**
 * Returns the id of the visit to show in the modal, or null. An open visit stays open, even if another one is
 * waiting.
 */
export const getDueVisitId = ({
  openId,
  visits,
}: {
  openId: number | null;
  visits: readonly Pick<Visit, "enteredTime" | "id">[];
}): number | null => {
  if (visits.some(({ id }) => id === openId)) return openId;
  const now = dayjs().unix();
  const isDue = ({ enteredTime }: Pick<Visit, "enteredTime">) =>
    enteredTime !== null && enteredTime + PROMPT_DELAY_SECONDS < now;
  return visits.find(isDue)?.id ?? null;
};
