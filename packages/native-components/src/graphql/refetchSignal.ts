import { useSyncExternalStore } from "react";

const listeners = new Set<() => void>();
let refetchCount = 0;

/** The signal that all active queries are about to be refetched. Lists that start at the current time then get new variables. */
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

/** Returns how often all active queries have been refetched. The component renders again each time. */
export const useRefetchCount = (): number =>
  useSyncExternalStore(refetchSignal.subscribe, refetchSignal.getCount);
