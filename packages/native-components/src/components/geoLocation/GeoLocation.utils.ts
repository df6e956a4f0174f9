import { location, type Position } from "@quorvale/device";

type GeolocationOptions = { setGeolocation: (position: Position) => void };

export const watchGeolocation =
  ({ setGeolocation }: GeolocationOptions) =>
  () =>
    location.watchPosition(setGeolocation);

export const readGeolocation =
  ({ requirements, setGeolocation }: GeolocationOptions & { requirements?: { maxAge: number } }) =>
  (): void => {
    // If the phone can't determine its position, the last known one stays in the store.
    location.getPosition(requirements).then(setGeolocation, () => undefined);
  };
