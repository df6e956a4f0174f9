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
 * Keeps Android from prompting the user to change their location settings, because the app looks for the position without being
 * asked.
 */
const withoutPrompt = { mayShowUserSettingsDialog: false };

/** How old the last known position may be to be used instead of a new one, in milliseconds. */
const MAX_POSITION_AGE_MS = 10 * 60_000;

export const location: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    // Without the permission, or if the phone can't find its position, the watch fails and there is nothing to stop.
    const watch = watchPositionAsync(
      {
        ...withoutPrompt,
        accuracy: isPrecise ? Accuracy.High : Accuracy.Balanced,
        // In metres. These are Android's defaults for the two accuracies. Without a distance, an iPhone would report its position
        // every second, even if it doesn't move.
        distanceInterval: isPrecise ? 50 : 100,
      },
      (fix) => onPosition(toPosition(fix)),
    ).catch(() => null);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  // Finding a new position takes seconds, and the first screen waits for it. So a recent position is preferred.
  getPosition: async (requirements = { maxAge: MAX_POSITION_AGE_MS }) =>
    toPosition(
      (await getLastKnownPositionAsync(requirements)) ?? (await getCurrentPositionAsync(withoutPrompt)),
    ),
};
