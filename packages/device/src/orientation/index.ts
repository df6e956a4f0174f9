import { lockAsync, OrientationLock as ScreenLock, unlockAsync } from "expo-screen-orientation";
import { Accelerometer } from "expo-sensors";
import { Platform } from "react-native";
import { getOrientation } from "./getOrientation";
import { createLocks } from "./locks";
import type { Orientation, OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock, OrientationService } from "./types";

const screenLocks: Record<OrientationLock, ScreenLock> = {
  PORTRAIT: ScreenLock.PORTRAIT_UP,
  LANDSCAPE: ScreenLock.LANDSCAPE,
  "LANDSCAPE-LEFT": ScreenLock.LANDSCAPE_LEFT,
  "LANDSCAPE-RIGHT": ScreenLock.LANDSCAPE_RIGHT,
};

const READINGS_MS = 250;

/** An iPhone measures where gravity pulls, an Android phone what holds against it. */
const upward = Platform.OS === "ios" ? -1 : 1;

let current: Orientation = "PORTRAIT";

export const orientation: OrientationService = {
  getCurrent: () => current,
  // The screen itself never tells: the app always holds it locked.
  listen: (onChange) => {
    let reported = current;
    Accelerometer.setUpdateInterval(READINGS_MS);
    const subscription = Accelerometer.addListener(({ x, y }) => {
      current = getOrientation({ x: x * upward, y: y * upward }, current);
      if (current === reported) return;
      reported = current;
      onChange(current);
    });
    return () => subscription.remove();
  },
  lock: createLocks((lock) => {
    const turned = lock ? lockAsync(screenLocks[lock]) : unlockAsync();
    turned.catch((error: Error) => console.warn(`The screen couldn't be turned: ${error.message}`));
  }),
};
