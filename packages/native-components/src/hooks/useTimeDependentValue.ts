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
  // While a phone sleeps, its timers stand still.
  const subscription = AppState.addEventListener("change", notify);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};

/** One clock for all: long lists have a time in every row. */
const subscribeToClock = (onChange: () => void) => {
  if (!listeners.size) stopClock = startClock();
  listeners.add(onChange);
  return () => {
    listeners.delete(onChange);
    if (!listeners.size) stopClock();
  };
};

/** React reads several times for each drawing, and to write a time is dear. */
const cacheForMinute = <Value>(getValue: () => Value): (() => Value) => {
  let last: { minute: number; value: Value } | undefined;
  return () => {
    const minute = Math.floor(Date.now() / MINUTE_MS);
    if (last?.minute !== minute) last = { minute, value: getValue() };
    return last.value;
  };
};

/**
 * What `getValue` makes of the current time. It is read again at every full minute and when the app comes to the front, and
 * only another answer draws anything. Without it a text such as "Tomorrow at 9am" would stay, as the React compiler
 * remembers it.
 */
export const useTimeDependentValue = <Value extends boolean | number | string | null>(
  getValue: () => Value,
): Value => useSyncExternalStore(subscribeToClock, cacheForMinute(getValue));
