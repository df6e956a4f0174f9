import type { KeepAwakeService } from "./types";

export const keepAwake: KeepAwakeService = {
  start: () => {
    if (!("wakeLock" in navigator)) return () => {};
    let lock: Promise<WakeLockSentinel | null> = Promise.resolve(null);
    // The browser releases the lock whenever the page is hidden, and rejects a new one while it saves battery.
    const requestLock = () => {
      if (document.visibilityState === "visible")
        lock = navigator.wakeLock.request("screen").catch(() => null);
    };
    document.addEventListener("visibilitychange", requestLock);
    requestLock();
    return () => {
      document.removeEventListener("visibilitychange", requestLock);
      void lock.then((sentinel) => sentinel?.release());
    };
  },
};
