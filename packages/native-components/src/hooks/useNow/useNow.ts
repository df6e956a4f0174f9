import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const MINUTE = 60_000;

const followClock = (onChange: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(
      () => {
        onChange();
        wait();
      },
      MINUTE - (Date.now() % MINUTE) + 1,
    );
  };
  wait();
  // While a phone sleeps, its timers stand still.
  const subscription = AppState.addEventListener("change", onChange);
  return () => {
    clearTimeout(timer);
    subscription.remove();
  };
};

/**
 * What `read` makes of the current time. It is read again at every full minute and when the app comes to the front, and
 * only another answer draws anything. Without it a text such as "Tomorrow at 9am" would stay, as the React compiler
 * remembers it.
 */
export const useNow = <Value extends boolean | number | string | null>(read: () => Value): Value =>
  useSyncExternalStore(followClock, read);
