import { location, type Position } from "@quorvale/device";

type GeolocationOptions = { setGeolocation: (position: Position) => void };

export const watchGeolocation =
  ({ setGeolocation }: GeolocationOptions) =>
  () =>
    location.watchPosition(setGeolocation);

/** `maxAge` is in milliseconds. Without it, the position may be several minutes old. */
export const readGeolocation =
  ({ maxAge, setGeolocation }: GeolocationOptions & { maxAge?: number }) =>
  (): void => {
    // If the phone can't determine its position, the last known one stays in the store.
    location.getPosition(maxAge ? { maxAge } : undefined).then(setGeolocation, () => undefined);
  };
