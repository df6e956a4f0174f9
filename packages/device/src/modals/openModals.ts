import { useEffect, useSyncExternalStore } from "react";

let total = 0;
const listeners = new Set<() => void>();

const changeTotal = (difference: number): void => {
  total += difference;
  for (const onChange of listeners) onChange();
};

const subscribe = (onChange: () => void) => {
  listeners.add(onChange);
  return () => void listeners.delete(onChange);
};

/** Each window that is in sight takes its place by this. So does the studio: nothing may open by itself over a broadcast. */
export const useMarkModalOpen = (isTaken: boolean): void =>
  useEffect(() => {
    if (!isTaken) return;
    changeTotal(1);
    return () => changeTotal(-1);
  }, [isTaken]);

/** Whether a window of the app is open, on whatever screen. The phone's own don't count. */
export const isAnyModalOpen = (): boolean => total > 0;

export const useIsAnyModalOpen = (): boolean => useSyncExternalStore(subscribe, isAnyModalOpen);
