import type { Activity } from "../restClient";
import { onUserDataReset } from "../store";

type PersonalData = {
  /** The person's favourite activities. */
  preferencesFav?: Activity[];
  /** The person's playlist. */
  addedClasses?: unknown;
};

type FacadeState = PersonalData & {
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
export const cacheResponse = async <Field extends keyof PersonalData>(
  field: Field,
  request: Promise<PersonalData[Field]>,
): Promise<PersonalData[Field]> => {
  const sessionOfRequest = session;
  const answer = await request;
  if (session === sessionOfRequest) facadeState[field] = answer;
  return answer;
};
