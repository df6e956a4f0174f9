import { startUpSettings } from "../settings/startUp";
import { simulatedLocation } from "./simulated";
import type { LocationService, Position } from "./types";

export type { Position } from "./types";

const toPosition = ({ coords }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const browserLocation: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    const watch = navigator.geolocation.watchPosition((fix) => onPosition(toPosition(fix)), null, {
      enableHighAccuracy: isPrecise,
    });
    return () => navigator.geolocation.clearWatch(watch);
  },
  getPosition: () =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        (fix) => resolve(toPosition(fix)),
        ({ message }) => reject(new Error(message)),
      ),
    ),
};

/** The simulated phone stands in the sandbox's town, wherever the person before the browser is. */
export const location = startUpSettings.isPhoneSimulated ? simulatedLocation : browserLocation;
