import type { Activity } from "../restClient";
import { onUserDataReset } from "../store";

type UserData = {
  /** The user's favorite activities. */
  preferencesFav?: Activity[];
  /** The user's playlist. */
  addedClasses?: unknown;
};

type FacadeState = UserData & {
  /** All activities. `classIconsDict` contains their names by id. */
  classIcons?: Activity[];
  classIconsDict?: Record<number, string>;
  cachedClasses?: unknown;
  distanceFilter?: number;
  /** Stops watching the phone's position. Called by `removePosition`. */
  stopWatch?: () => void;
};

/** The data that `LegacyApi` keeps between calls of its functions. */
export const facadeState: FacadeState = {};

let session = {};

onUserDataReset(() => {
  session = {};
  delete facadeState.preferencesFav;
  delete facadeState.addedClasses;
});

/** Caches the user's data from a response, unless the session has ended in the meantime. */
export const cacheResponse = async <Field extends keyof UserData>(
  field: Field,
  request: Promise<UserData[Field]>,
): Promise<UserData[Field]> => {
  const requestSession = session;
  const response = await request;
  if (session === requestSession) facadeState[field] = response;
  return response;
};
