import type { Phone } from "./phone";

/**
 * Starts something on the phone as soon as it is there, and nothing where there is none. The returned function ends it,
 * also before it began.
 */
export const subscribeWhenLoaded = (
  phone: Promise<Phone>,
  start: (phone: Phone) => () => void,
): (() => void) => {
  let isWanted = true;
  let stop = () => {};
  phone.then(
    (loaded) => {
      if (isWanted) stop = start(loaded);
    },
    () => {},
  );
  return () => {
    isWanted = false;
    stop();
  };
};
