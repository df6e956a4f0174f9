import type { OrientationLock, OrientationService } from "./types";

/**
 * Creates the `lock` function of the orientation service. When a screen closes, the lock of the screen below
 * applies again. If one lock immediately replaces another, the screen rotates only once. `applyLock` receives
 * null when no lock is left.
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
