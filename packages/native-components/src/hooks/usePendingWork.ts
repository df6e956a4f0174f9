import { useEffect } from "react";

let pendingCount = 0;

/**
 * Registers work that would be lost if the app restarted. Call the returned function when the work is done.
 */
export const registerPendingWork = (): (() => void) => {
  pendingCount += 1;
  return () => {
    pendingCount -= 1;
  };
};

export const hasPendingWork = (): boolean => pendingCount > 0;

/** Registers pending work for as long as `isPending` is true. */
export const usePendingWork = (isPending: boolean): void =>
  useEffect(() => (isPending ? registerPendingWork() : undefined), [isPending]);
