import { useEffect, useSyncExternalStore } from "react";

let openCount = 0;
const listeners = new Set<() => void>();

const changeOpenCount = (difference: number): void => {
  openCount += difference;
  for (const onChange of listeners) onChange();
};

const subscribe = (onChange: () => void) => {
  listeners.add(onChange);
  return () => void listeners.delete(onChange);
};

/** Each window that is in sight takes its place by this. So does the studio: nothing may open by itself over a broadcast. */
export const useMarkModalOpen = (isOpen: boolean): void =>
  useEffect(() => {
    if (!isOpen) return;
    changeOpenCount(1);
    return () => changeOpenCount(-1);
  }, [isOpen]);

/** Whether a window of the app is open, on whatever screen. The phone's own don't count. */
export const isAnyModalOpen = (): boolean => openCount > 0;

export const useIsAnyModalOpen = (): boolean => useSyncExternalStore(subscribe, isAnyModalOpen);
