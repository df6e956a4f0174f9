import { useSyncExternalStore } from "react";

const listeners = new Set<() => void>();
let total = 0;

/** Tells those who ask from the present time that all that is on screen is about to be asked for again. */
export const refetchSignal = {
  subscribe: (onRenewal: () => void) => {
    listeners.add(onRenewal);
    return () => void listeners.delete(onRenewal);
  },
  getCount: (): number => total,
  emit: (): void => {
    total += 1;
    for (const onRenewal of listeners) onRenewal();
  },
};

/** How many renewals there have been: whoever draws with it is drawn again by the next one. */
export const useRefetchCount = (): number =>
  useSyncExternalStore(refetchSignal.subscribe, refetchSignal.getCount);
