import { crashReports, location, type Position, permissions } from "@quorvale/device";

/** The position for the older API, which is followed from the app's start on. */

type KnownPosition = Position | { latitude: null; longitude: null };

const TIMEOUT_MS = 2000;

let position: KnownPosition = { latitude: null, longitude: null };

let started: Promise<void> | undefined;

/** Ends with the first position. Where the phone can't tell, it never ends. */
const follow = async (): Promise<void> => {
  // `GeoLocation` asks for the permission, and whoever has just refused isn't asked again. Until then each look tries anew.
  if ((await permissions.check("location")) !== "granted") {
    started = undefined;
    return;
  }
  await new Promise<void>((resolve) => {
    const keep = (newPosition: Position) => {
      position = newPosition;
      resolve();
    };
    location.watchPosition(keep, { isPrecise: true });
  });
};

const start = (): Promise<void> => {
  started ??= follow().catch(crashReports.report);
  return started;
};

void start();

/** The last position, which at first may take its time. */
export const getCurrentPosition = (): Promise<KnownPosition> =>
  new Promise((resolve, reject) => {
    const giveUp = () => reject(new Error(`Geolocation request exceeded timeout of ${TIMEOUT_MS}ms`));
    const patience = setTimeout(giveUp, TIMEOUT_MS);
    void start().then(() => {
      clearTimeout(patience);
      resolve(position);
    });
  });

/** Calls back with the position known, or else with every one from now on. */
export const watchPosition = (onPosition: (error: null, position: KnownPosition) => void): void => {
  if (position.latitude) onPosition(null, position);
  else location.watchPosition((newPosition) => onPosition(null, newPosition));
};
