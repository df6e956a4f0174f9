import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

export type Position = ReturnType<GetGeoLocation>;

type TimerOptions = {
  /** Miles. */
  distanceThreshold: number;
  getGeoLocation: GetGeoLocation;
  setLocation: (update: (held: Position) => Position) => void;
};

/** Takes the latest position over once it is the first one or far enough from the held one. */
const generateHandleTimer =
  ({ distanceThreshold, getGeoLocation, setLocation }: TimerOptions) =>
  (): void =>
    setLocation((held) => {
      const latest = getGeoLocation();
      const isFirst =
        (held.latitude == null && latest.latitude != null) ||
        (held.longitude == null && latest.longitude != null);
      const distance = calculateDistanceAsCrow({ destination: held, geoLocation: latest });
      return isFirst || (distance != null && distance >= distanceThreshold) ? latest : held;
    });

export const generateSetupTimer =
  ({ interval, ...options }: TimerOptions & { interval: number }) =>
  () => {
    const timer = setInterval(generateHandleTimer(options), interval);
    return () => clearInterval(timer);
  };
