import type { Activity } from "../restClient";
import { onUserDataReset } from "../store";

type UserData = {
  /** The person's favourite activities. */
  preferencesFav?: Activity[];
  /** The person's playlist. */
  addedClasses?: unknown;
};

type FacadeState = UserData & {
  /** The kinds of sport, and their names by their ids. */
  classIcons?: Activity[];
  classIconsDict?: Record<number, string>;
  cachedClasses?: unknown;
  distanceFilter?: number;
  /** Ends the watch that `removePosition` is for. */
  stopWatch?: () => void;
};

/** What the facade keeps between two calls. */
export const facadeState: FacadeState = {};

let session = {};

onUserDataReset(() => {
  session = {};
  delete facadeState.preferencesFav;
  delete facadeState.addedClasses;
});

/** Keeps an answer about the person, unless the session has ended while it was under way. */
export const cacheResponse = async <Field extends keyof UserData>(
  field: Field,
  request: Promise<UserData[Field]>,
): Promise<UserData[Field]> => {
  const requestSession = session;
  const response = await request;
  if (session === requestSession) facadeState[field] = response;
  return response;
};
