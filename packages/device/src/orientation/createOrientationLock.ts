import type { OrientationLock, OrientationService } from "./types";

/**
 * Keeps the open locks, so that a screen that goes away leaves the phone as the one below it wants it. A lock that
 * replaces another at once turns the screen only once. Null frees the screen.
 */
export const createOrientationLock = (
  applyLock: (lock: OrientationLock | null) => void,
): OrientationService["lock"] => {
  const activeLocks: { orientation: OrientationLock }[] = [];
  let current: OrientationLock | null = null;
  const applyLatestLock = () => {
    queueMicrotask(() => {
      const latest = activeLocks.at(-1)?.orientation ?? null;
      if (latest === current) return;
      current = latest;
      applyLock(latest);
    });
  };
  return (orientation) => {
    const lock = { orientation };
    activeLocks.push(lock);
    applyLatestLock();
    return () => {
      const index = activeLocks.indexOf(lock);
      if (index < 0) return;
      activeLocks.splice(index, 1);
      applyLatestLock();
    };
  };
};
