import type { KeepAwakeService } from "./types";

export const keepAwake: KeepAwakeService = {
  start: () => {
    if (!("wakeLock" in navigator)) return () => {};
    let lock: Promise<WakeLockSentinel | null> = Promise.resolve(null);
    // Request a new lock whenever the page becomes visible, because the browser releases the lock when the
    // page is hidden. The request fails if the device is in battery saver mode.
    const requestWakeLock = () => {
      if (document.visibilityState === "visible")
        lock = navigator.wakeLock.request("screen").catch(() => null);
    };
    document.addEventListener("visibilitychange", requestWakeLock);
    requestWakeLock();
    return () => {
      document.removeEventListener("visibilitychange", requestWakeLock);
      void lock.then((sentinel) => sentinel?.release());
    };
  },
};
