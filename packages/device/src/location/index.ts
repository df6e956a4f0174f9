import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  watchPositionAsync,
} from "expo-location";
import type { LocationService, Position } from "./types";

export type { Position } from "./types";

const toPosition = ({ coords }: LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

/**
 * Keeps Android from prompting the user to change the location settings. The prompt would come unexpectedly, because the app also
 * reads the position when the user hasn't pressed anything.
 */
const withoutPrompt = { mayShowUserSettingsDialog: false };

/** Maximum age of the last known position, in milliseconds. If it is older, the phone looks for a new one. */
const MAX_POSITION_AGE_MS = 10 * 60_000;

export const location: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    // This fails if the permission is missing or the phone can't find its position. Then there is no subscription to remove
    // later.
    const watch = watchPositionAsync(
      {
        ...withoutPrompt,
        accuracy: isPrecise ? Accuracy.High : Accuracy.Balanced,
        // The phone reports its position whenever it has moved by this many meters. 50 and 100 are Android's defaults for these
        // accuracies. Without this value, an iPhone would report its position every second, even if it doesn't move.
        distanceInterval: isPrecise ? 50 : 100,
      },
      (fix) => onPosition(toPosition(fix)),
    ).catch(() => null);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  // Finding a new position takes seconds, and the first screen waits for it. So use a recent position if there is one.
  getPosition: async (requirements = { maxAge: MAX_POSITION_AGE_MS }) =>
    toPosition(
      (await getLastKnownPositionAsync(requirements)) ?? (await getCurrentPositionAsync(withoutPrompt)),
    ),
};
