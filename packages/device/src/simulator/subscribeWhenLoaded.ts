import type { Phone } from "./phone";

/**
 * Subscribes to the simulated phone as soon as it has loaded. Does nothing if there is no simulated phone.
 * The returned function unsubscribes, even if the phone hasn't loaded yet.
 */
export const subscribeWhenLoaded = (
  phone: Promise<Phone>,
  subscribe: (phone: Phone) => () => void,
): (() => void) => {
  let isSubscribed = true;
  let unsubscribe = () => {};
  phone.then(
    (loadedPhone) => {
      if (isSubscribed) unsubscribe = subscribe(loadedPhone);
    },
    () => {},
  );
  return () => {
    isSubscribed = false;
    unsubscribe();
  };
};
