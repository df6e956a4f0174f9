import { startUpSettings } from "../settings/startUpSettings";
import { simulatedLocation } from "./simulated";
import type { LocationService, MeasuredPosition, Position } from "./types";

export type { Position } from "./types";

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

/** How long the browser may take to find a recent position, in milliseconds. */
const TIMEOUT_MS = 3000;

const findPosition = (options: PositionOptions): Promise<MeasuredPosition> =>
  new Promise((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      (fix) => resolve({ ...toPosition(fix), accuracy: fix.coords.accuracy }),
      ({ message }) => reject(new Error(message)),
      options,
    ),
  );

const browserLocation: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    const watch = navigator.geolocation.watchPosition((fix) => onPosition(toPosition(fix)), null, {
      enableHighAccuracy: isPrecise,
    });
    return () => navigator.geolocation.clearWatch(watch);
  },
  // If the browser finds no recent position, use the last known one. It is still correct: while the app
  // watches the position, Chrome only finds a new one after the user has moved.
  getPosition: async (requirements) =>
    (requirements &&
      (await findPosition({ maximumAge: requirements.maxAge, timeout: TIMEOUT_MS }).catch(() => null))) ??
    findPosition({ maximumAge: Infinity }),
};

/** The simulated phone is in the sandbox's city, wherever the browser's user is. */
export const location = startUpSettings.isPhoneSimulated ? simulatedLocation : browserLocation;
