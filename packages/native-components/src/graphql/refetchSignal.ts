import { useSyncExternalStore } from "react";

const listeners = new Set<() => void>();
let refetchCount = 0;

/**
 * The signal that all active queries are about to be refetched. Queries that contain the current time then
 * update it.
 */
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

/** Returns how often all active queries have been refetched. Re-renders the component each time. */
export const useRefetchCount = (): number =>
  useSyncExternalStore(refetchSignal.subscribe, refetchSignal.getCount);
