import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const MINUTE_MS = 60_000;

const listeners = new Set<() => void>();
let stopClock = () => {};

const notify = () => {
  for (const onChange of listeners) onChange();
};

const startClock = () => {
  let timer: ReturnType<typeof setTimeout>;
  const scheduleNextMinute = () => {
    timer = setTimeout(
      () => {
        notify();
        scheduleNextMinute();
      },
      MINUTE_MS - (Date.now() % MINUTE_MS) + 1,
    );
  };
  scheduleNextMinute();
  // Timers stop while the phone sleeps. So the values are also updated when the app returns to the
  // foreground.
  const subscription = AppState.addEventListener("change", notify);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};

/**
 * Calls `onChange` every minute. All components share one timer, because a long list may show a time in every
 * row.
 */
const subscribeToClock = (onChange: () => void) => {
  if (!listeners.size) stopClock = startClock();
  listeners.add(onChange);
  return () => {
    listeners.delete(onChange);
    if (!listeners.size) stopClock();
  };
};

/**
 * Calls `getValue` only once per minute. React reads the value several times per render, and formatting a
 * time is slow.
 */
const cacheForMinute = <Value>(getValue: () => Value): (() => Value) => {
  let last: { minute: number; value: Value } | undefined;
  return () => {
    const minute = Math.floor(Date.now() / MINUTE_MS);
    if (last?.minute !== minute) last = { minute, value: getValue() };
    return last.value;
  };
};

/**
 * Returns a value that depends on the current time, such as the text "Tomorrow at 9am". `getValue` is called
 * again every minute, and when the app returns to the foreground. The component only re-renders if the value
 * has changed. Without this hook, the text would never change, because the React Compiler caches it.
 */
export const useTimeDependentValue = <Value extends boolean | number | string | null>(
  getValue: () => Value,
): Value => useSyncExternalStore(subscribeToClock, cacheForMinute(getValue));
