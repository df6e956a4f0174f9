import { useEffect, useSyncExternalStore } from "react";

let total = 0;
const followers = new Set<() => void>();

const change = (difference: number): void => {
  total += difference;
  for (const onChange of followers) onChange();
};

const follow = (onChange: () => void) => {
  followers.add(onChange);
  return () => void followers.delete(onChange);
};

/** Each window that is in sight takes its place by this. So does the studio: nothing may open by itself over a broadcast. */
export const useMarkModalOpen = (isTaken: boolean): void =>
  useEffect(() => {
    if (!isTaken) return;
    change(1);
    return () => change(-1);
  }, [isTaken]);

/** Whether a window of the app is open, on whatever screen. The phone's own don't count. */
export const isAnyModalOpen = (): boolean => total > 0;

export const useIsAnyModalOpen = (): boolean => useSyncExternalStore(follow, isAnyModalOpen);
