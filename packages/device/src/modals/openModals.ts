import { useEffect, useSyncExternalStore } from "react";

let openCount = 0;
const listeners = new Set<() => void>();

const changeOpenCount = (difference: number): void => {
  openCount += difference;
  for (const onChange of listeners) onChange();
};

const subscribeToOpenCount = (onChange: () => void) => {
  listeners.add(onChange);
  return () => void listeners.delete(onChange);
};

/**
 * Counts a modal as open while `isOpen` is true. The instructor's broadcast screen also uses this hook, so
 * that nothing opens by itself during a broadcast.
 */
export const useMarkModalOpen = (isOpen: boolean): void =>
  useEffect(() => {
    if (!isOpen) return;
    changeOpenCount(1);
    return () => changeOpenCount(-1);
  }, [isOpen]);

/** Returns whether any modal of the app is open, on any screen. The phone's own dialogs don't count. */
export const isAnyModalOpen = (): boolean => openCount > 0;

export const useIsAnyModalOpen = (): boolean => useSyncExternalStore(subscribeToOpenCount, isAnyModalOpen);
