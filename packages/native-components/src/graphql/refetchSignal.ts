import { useSyncExternalStore } from "react";

const listeners = new Set<() => void>();
let refetchCount = 0;

/** Tells those who ask from the present time that all that is on screen is about to be asked for again. */
export const refetchSignal = {
  subscribe: (onRefetch: () => void) => {
    listeners.add(onRefetch);
    return () => void listeners.delete(onRefetch);
  },
  getCount: (): number => refetchCount,
  emit: (): void => {
    refetchCount += 1;
    for (const onRefetch of listeners) onRefetch();
  },
};

/** How many renewals there have been: whoever draws with it is drawn again by the next one. */
export const useRefetchCount = (): number =>
  useSyncExternalStore(refetchSignal.subscribe, refetchSignal.getCount);
