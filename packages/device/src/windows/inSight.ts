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

/** Each window tells by this whether it is in sight. */
export const useSight = (isInSight: boolean): void =>
  useEffect(() => {
    if (!isInSight) return;
    change(1);
    return () => change(-1);
  }, [isInSight]);

/** Whether a window of the app is open, on whatever screen. The phone's own don't count. */
export const useIsWindowOpen = (): boolean => useSyncExternalStore(follow, () => total > 0);
