import dayjs from "dayjs";
import type { Visit } from "./ActivityDetails.operations";

const TIME_FOR_THE_VISIT = 10 * 60;

/** The visit to complete now. The one that is open stays, whatever else becomes due. */
export const getDueId = ({
  openId,
  visits,
}: {
  openId: number | null;
  visits: readonly Pick<Visit, "enteredTime" | "id">[];
}): number | null => {
  if (visits.some(({ id }) => id === openId)) return openId;
  const now = dayjs().unix();
  const isDue = ({ enteredTime }: Pick<Visit, "enteredTime">) =>
    enteredTime !== null && enteredTime + TIME_FOR_THE_VISIT < now;
  return visits.find(isDue)?.id ?? null;
};
