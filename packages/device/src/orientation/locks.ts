import type { OrientationLock, OrientationService } from "./types";

/**
 * Keeps the open locks, so that a screen that goes away leaves the phone as the one below it wants it. A lock that
 * replaces another at once turns the screen only once. Null frees the screen.
 */
export const createOrientationLock = (
  turnScreen: (lock: OrientationLock | null) => void,
): OrientationService["lock"] => {
  const open: { orientation: OrientationLock }[] = [];
  let current: OrientationLock | null = null;
  const update = () => {
    queueMicrotask(() => {
      const latest = open.at(-1)?.orientation ?? null;
      if (latest === current) return;
      current = latest;
      turnScreen(latest);
    });
  };
  return (orientation) => {
    const lock = { orientation };
    open.push(lock);
    update();
    return () => {
      const index = open.indexOf(lock);
      if (index < 0) return;
      open.splice(index, 1);
      update();
    };
  };
};
