import { location, type Position } from "@quorvale/device";

type GeolocationOptions = { setGeolocation: (position: Position) => void };

export const watchGeolocation =
  ({ setGeolocation }: GeolocationOptions) =>
  () =>
    location.watchPosition(setGeolocation);

export const getInitialGeolocation =
  ({ setGeolocation }: GeolocationOptions) =>
  (): void => {
    // A phone that can't tell where it is keeps its last known position.
    location.getPosition().then(setGeolocation, () => undefined);
  };
