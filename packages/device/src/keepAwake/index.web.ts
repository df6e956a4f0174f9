import type { KeepAwakeService } from "./types";

export const keepAwake: KeepAwakeService = {
  start: () => {
    if (!("wakeLock" in navigator)) return () => {};
    let lock: Promise<WakeLockSentinel | null> = Promise.resolve(null);
    // A browser ends the lock with every hidden page, and refuses a new one when it saves its battery.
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
