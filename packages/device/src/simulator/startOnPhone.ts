import type { Phone } from "./phone";

/** Starts something on the phone as soon as it is there. The returned function ends it, also before it began. */
export const startOnPhone = (
  phone: Promise<Phone>,
  start: (phone: Phone) => () => void,
  onError?: (error: Error) => void,
): (() => void) => {
  let isWanted = true;
  let stop = () => {};
  phone.then(
    (loaded) => {
      if (isWanted) stop = start(loaded);
    },
    (error: Error) => {
      if (isWanted) onError?.(error);
    },
  );
  return () => {
    isWanted = false;
    stop();
  };
};
