import type { KeyInfoGym } from "./KeyInfo.fragments";

const UNLIMITED = -1;

/** What the member has left here this month. Nobody else has visits. */
export const getVisitsText = ({ remainingVisits }: Pick<KeyInfoGym, "remainingVisits">): string | null => {
  if (remainingVisits === null) return null;
  return remainingVisits === UNLIMITED
    ? "Unlimited"
    : `${Math.max(remainingVisits, 0)} monthly visits remaining here`;
};
