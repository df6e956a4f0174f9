import { crashReports, location, type Position, permissions } from "@quorvale/device";

/** The position for the older API, which is followed from the app's start on. */

type KnownPosition = Position | { latitude: null; longitude: null };

const PATIENCE = 2000;

let position: KnownPosition = { latitude: null, longitude: null };

const isAllowed = async (): Promise<boolean> =>
  (await permissions.check("location")) === "granted" ||
  (await permissions.request("location")) === "granted";

/** Ends with the first position, or without one when the person refuses. Where the phone can't tell, it never ends. */
const start = async (): Promise<void> => {
  if (!(await isAllowed())) return;
  await new Promise<void>((resolve) => {
    const follow = (newPosition: Position) => {
      position = newPosition;
      resolve();
    };
    location.watchPosition(follow, { isPrecise: true });
  });
};

const started = start().catch(crashReports.report);

/** The last position, which at first may take its time. */
export const getCurrentPosition = (): Promise<KnownPosition> =>
  new Promise((resolve, reject) => {
    const giveUp = () => reject(new Error(`Geolocation request exceeded timeout of ${PATIENCE}ms`));
    const patience = setTimeout(giveUp, PATIENCE);
    void started.then(() => {
      clearTimeout(patience);
      resolve(position);
    });
  });

/** Calls back with the position known, or else with every one from now on. */
export const watchPosition = (onPosition: (error: null, position: KnownPosition) => void): void => {
  if (position.latitude) onPosition(null, position);
  else location.watchPosition((newPosition) => onPosition(null, newPosition));
};
