/*
 * Decides when a newly read position replaces the held one, and repeats that look on a timer. The
 * held position is the reference for each distance, so small steps add up until they reach the
 * threshold.
 */
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

export type Position = ReturnType<GetGeoLocation>;

type LookOptions = {
  /** Miles. */
  distanceThreshold: number;
  getGeoLocation: GetGeoLocation;
  setPosition: (update: (held: Position) => Position) => void;
};

/** Takes the latest position over once it is the first one or far enough from the held one. */
export const generateLook =
  ({ distanceThreshold, getGeoLocation, setPosition }: LookOptions) =>
  (): void =>
    setPosition((held) => {
      const latest = getGeoLocation();
      const isFirst =
        (held.latitude == null && latest.latitude != null) ||
        (held.longitude == null && latest.longitude != null);
      const distance = calculateDistanceAsCrow({ destination: held, geoLocation: latest });
      // A lost position gives no distance and isn't a first one, so the held object itself is
      // returned unchanged.
      return isFirst || (distance != null && distance >= distanceThreshold) ? latest : held;
    });

/**
 * The inner function starts the timer and returns its cleanup, the shape that an effect expects.
 */
export const generateSetupTimer =
  ({ interval, look }: { interval: number; look: () => void }) =>
  () => {
    const timer = setInterval(look, interval);
    return () => clearInterval(timer);
  };
