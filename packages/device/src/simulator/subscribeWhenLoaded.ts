import type { Phone } from "./phone";

/**
 * Starts something on the phone as soon as it is there, and nothing where there is none. The returned function ends it,
 * also before it began.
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
