import { useEffect } from "react";

let pendingCount = 0;

/** Notes what would be lost if the app started anew, until the returned function is called. */
export const registerPendingWork = (): (() => void) => {
  pendingCount += 1;
  return () => {
    pendingCount -= 1;
  };
};

export const hasPendingWork = (): boolean => pendingCount > 0;

/** Notes the same for a component. */
export const usePendingWork = (isPending: boolean): void =>
  useEffect(() => (isPending ? registerPendingWork() : undefined), [isPending]);
