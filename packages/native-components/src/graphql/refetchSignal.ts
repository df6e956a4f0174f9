import { useSyncExternalStore } from "react";

const followers = new Set<() => void>();
let total = 0;

/** Tells those who ask from the present time that all that is on screen is about to be asked for again. */
export const refetchSignal = {
  follow: (onRenewal: () => void) => {
    followers.add(onRenewal);
    return () => void followers.delete(onRenewal);
  },
  getTotal: (): number => total,
  note: (): void => {
    total += 1;
    for (const onRenewal of followers) onRenewal();
  },
};

/** How many renewals there have been: whoever draws with it is drawn again by the next one. */
export const useRefetchCount = (): number =>
  useSyncExternalStore(refetchSignal.follow, refetchSignal.getTotal);
