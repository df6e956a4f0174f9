import { location, type Position } from "@quorvale/device";

type Values = { setGeolocation: (position: Position) => void };

export const watchGeolocation =
  ({ setGeolocation }: Values) =>
  () =>
    location.watchPosition(setGeolocation);

export const getInitialGeolocation =
  ({ setGeolocation }: Values) =>
  (): void => {
    // A phone that can't tell where it is keeps its last known position.
    location.getPosition().then(setGeolocation, () => undefined);
  };
