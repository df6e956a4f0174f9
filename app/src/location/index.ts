import { crashReports, location, type Position, permissions } from "@quorvale/device";

/** The phone's position for the legacy API. This module watches it from the start of the app. */

type NullablePosition = Position | { latitude: null; longitude: null };

const TIMEOUT_MS = 2000;

let position: NullablePosition = { latitude: null, longitude: null };

let watchStart: Promise<void> | undefined;

/**
 * Starts watching the position. Resolves once the first position is known, or at once if the permission is
 * missing. If the phone can't find its position, this never resolves.
 */
const startWatchingPosition = async (): Promise<void> => {
  // Only check the permission. `GeoLocation` already requests it, and users shouldn't be asked twice. If the
  // permission is missing, the next call of `getCurrentPosition` checks it again.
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
  watchStart ??= startWatchingPosition().catch((error: unknown) => {
    // Like a missing permission, an error must not keep the next call from checking again.
    watchStart = undefined;
    crashReports.report(error);
  });
  return watchStart;
};

void ensureWatchingPosition();

/** Returns the latest position. If there is none yet, waits for the first one. */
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

/** Calls `onPosition` once if the position is already known. Otherwise, calls it with every new position. */
export const watchPosition = (onPosition: (error: null, position: NullablePosition) => void): void => {
  if (position.latitude) onPosition(null, position);
  else location.watchPosition((newPosition) => onPosition(null, newPosition));
};
