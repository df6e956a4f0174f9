import { lockAsync, OrientationLock as ScreenLock, unlockAsync } from "expo-screen-orientation";
import { Accelerometer } from "expo-sensors";
import { Platform } from "react-native";
import { createOrientationLock } from "./createOrientationLock";
import { getOrientation } from "./getOrientation";
import type { Orientation, OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock } from "./types";

const screenLocks: Record<OrientationLock, ScreenLock> = {
  PORTRAIT: ScreenLock.PORTRAIT_UP,
  LANDSCAPE: ScreenLock.LANDSCAPE,
  "LANDSCAPE-LEFT": ScreenLock.LANDSCAPE_LEFT,
  "LANDSCAPE-RIGHT": ScreenLock.LANDSCAPE_RIGHT,
};

const READING_INTERVAL_MS = 250;

/**
 * Sign that turns the sensor's values into the upward direction. iPhones and Android phones measure opposite
 * directions.
 */
const gravitySign = Platform.OS === "ios" ? -1 : 1;

let current: Orientation = "PORTRAIT";
const listeners = new Set<(orientation: Orientation) => void>();

// Read the motion sensor to find out how the phone is held. The screen can't report this, because the app
// always locks its orientation. This begins when the app starts, so that a video player knows the orientation
// as soon as it opens.
Accelerometer.setUpdateInterval(READING_INTERVAL_MS);
Accelerometer.addListener(({ x, y }) => {
  const orientation = getOrientation({ x: x * gravitySign, y: y * gravitySign }, current);
  if (orientation === current) return;
  current = orientation;
  for (const onChange of [...listeners]) onChange(current);
});

export const orientation: OrientationService = {
  getCurrent: () => current,
  listen: (onChange) => {
    listeners.add(onChange);
    return () => listeners.delete(onChange);
  },
  lock: createOrientationLock((lock) => {
    const rotation = lock ? lockAsync(screenLocks[lock]) : unlockAsync();
    rotation.catch((error: Error) =>
      console.warn(`The screen's orientation couldn't be changed: ${error.message}`),
    );
  }),
};
