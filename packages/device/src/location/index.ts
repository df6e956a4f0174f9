import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  watchPositionAsync,
} from "expo-location";
import type { LocationService, MeasuredPosition, Position } from "./types";

export type { Position } from "./types";

const toPosition = ({ coords }: LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const toMeasuredPosition = (fix: LocationObject): MeasuredPosition => ({
  ...toPosition(fix),
  accuracy: fix.coords.accuracy ?? Number.POSITIVE_INFINITY,
});

/**
 * Keeps Android from asking the user to change the location settings. This would come unexpectedly, because
 * the app also reads the position without a press.
 */
const withoutPrompt = { mayShowUserSettingsDialog: false };

/** Maximum age of the last known position, in milliseconds. If it is older, the phone looks for a new one. */
const MAX_POSITION_AGE_MS = 10 * 60_000;

export const location: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    // Resolves with null if the permission is missing or the phone can't find its position.
    const watch = watchPositionAsync(
      {
        ...withoutPrompt,
        accuracy: isPrecise ? Accuracy.High : Accuracy.Balanced,
        // Meters that the phone has to move before it reports a new position. By default, an iPhone would
        // report its position every second, even without a move. 50 and 100 are Android's defaults.
        distanceInterval: isPrecise ? 50 : 100,
      },
      (fix) => onPosition(toPosition(fix)),
    ).catch(() => null);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  // Use a recent position if there is one. Finding a new position takes seconds, and the first screen waits
  // for it.
  getPosition: async (requirements = { maxAge: MAX_POSITION_AGE_MS }) =>
    toMeasuredPosition(
      (await getLastKnownPositionAsync(requirements)) ?? (await getCurrentPositionAsync(withoutPrompt)),
    ),
};
