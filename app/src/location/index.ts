import { crashReports, location, type Position, permissions } from "@quorvale/device";

/** The position for the older API, which is followed from the app's start on. */

type NullablePosition = Position | { latitude: null; longitude: null };

const TIMEOUT_MS = 2000;

let position: NullablePosition = { latitude: null, longitude: null };

let watchStart: Promise<void> | undefined;

/** Ends with the first position. Where the phone can't tell, it never ends. */
const startWatching = async (): Promise<void> => {
  // `GeoLocation` asks for the permission, and whoever has just refused isn't asked again. Until then each look tries anew.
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

const ensureWatching = (): Promise<void> => {
  watchStart ??= startWatching().catch(crashReports.report);
  return watchStart;
};

void ensureWatching();

/** The last position, which at first may take its time. */
export const getCurrentPosition = (): Promise<NullablePosition> =>
  new Promise((resolve, reject) => {
    const rejectWithTimeout = () =>
      reject(new Error(`Geolocation request exceeded timeout of ${TIMEOUT_MS}ms`));
    const timer = setTimeout(rejectWithTimeout, TIMEOUT_MS);
    void ensureWatching().then(() => {
      clearTimeout(timer);
      resolve(position);
    });
  });

/** Calls back with the position known, or else with every one from now on. */
export const watchPosition = (onPosition: (error: null, position: NullablePosition) => void): void => {
  if (position.latitude) onPosition(null, position);
  else location.watchPosition((newPosition) => onPosition(null, newPosition));
};
