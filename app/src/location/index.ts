import { crashReports, location, type Position, permissions } from "@quorvale/device";

/** The phone's position for the legacy API. This module watches it from the start of the app. */

type NullablePosition = Position | { latitude: null; longitude: null };

const TIMEOUT_MS = 2000;

let position: NullablePosition = { latitude: null, longitude: null };

let watchStart: Promise<void> | undefined;

/**
 * Starts watching the position, and resolves with the first one. If the phone can't find its position, this never resolves.
 * Without the permission, it resolves immediately.
 */
const startWatchingPosition = async (): Promise<void> => {
  // Only checks the permission. `GeoLocation` requests it, and a user who has just denied it shouldn't be asked again. As long as
  // the permission is missing, each call of `getCurrentPosition` checks it again.
  if ((await permissions.check("location")) !== "granted") {
    watchStart = undefined;
    return;
  }
  await new Promise<void>((resolve) => {
    const updatePosition = (newPosition: Position) => {
      position = newPosition;
      resolve();
    };
    location.watchPosition(updatePosition, { isPrecise: true });
  });
};

const ensureWatchingPosition = (): Promise<void> => {
  watchStart ??= startWatchingPosition().catch(crashReports.report);
  return watchStart;
};

void ensureWatchingPosition();

/** Returns the latest position. If there is none yet, it waits for the first one. */
export const getCurrentPosition = (): Promise<NullablePosition> =>
  new Promise((resolve, reject) => {
    const rejectWithTimeout = () =>
      reject(new Error(`Geolocation request exceeded timeout of ${TIMEOUT_MS}ms`));
    const timer = setTimeout(rejectWithTimeout, TIMEOUT_MS);
    void ensureWatchingPosition().then(() => {
      clearTimeout(timer);
      resolve(position);
    });
  });

/**
 * Calls `onPosition` once with the current position if it is known. If it isn't, `onPosition` is called with every new position.
 */
export const watchPosition = (onPosition: (error: null, position: NullablePosition) => void): void => {
  if (position.latitude) onPosition(null, position);
  else location.watchPosition((newPosition) => onPosition(null, newPosition));
};
