import { useEffect } from "react";

let total = 0;

/** Notes what would be lost if the app started anew, until the returned function is called. */
export const registerPendingWork = (): (() => void) => {
  total += 1;
  return () => {
    total -= 1;
  };
};

export const hasPendingWork = (): boolean => total > 0;

/** Notes the same for a component. */
export const usePendingWork = (isUnfinished: boolean): void =>
  useEffect(() => (isUnfinished ? registerPendingWork() : undefined), [isUnfinished]);
