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

/** The app looks for the position by itself, so Android must not ask the person to switch anything on. */
const withoutPrompt = { mayShowUserSettingsDialog: false };

/** How old a position may be that the phone needn't look for, in milliseconds. */
const MAX_POSITION_AGE_MS = 10 * 60_000;

export const location: LocationService = {
  watchPosition: (onPosition, { isPrecise } = {}) => {
    // Without permission, or where the phone can't tell its position, there is no watch to end.
    const watch = watchPositionAsync(
      {
        ...withoutPrompt,
        accuracy: isPrecise ? Accuracy.High : Accuracy.Balanced,
        // In metres, as Android has them. An iPhone would report every second, also while it lies still.
        distanceInterval: isPrecise ? 50 : 100,
      },
      (fix) => onPosition(toPosition(fix)),
    ).catch(() => null);
    return () => void watch.then((subscription) => subscription?.remove());
  },
  // A phone takes seconds to find out where it is, and the first screen waits for it.
  getPosition: async (requirements = { maxAge: MAX_POSITION_AGE_MS }) =>
    toPosition(
      (await getLastKnownPositionAsync(requirements)) ?? (await getCurrentPositionAsync(withoutPrompt)),
    ),
};
