import { crashReports, secureStorage } from "@quorvale/device";
import { parseRecord } from "@quorvale/native-components/src/utilities/records";
import AsyncStorage from "@react-native-async-storage/async-storage";

/** Each slice's credential. No other field of the persisted record is a secret. */
const credentialFields = { facebook: "accessToken", user: "authToken" };

/** Stands in the stored record for a credential that is kept in secure storage. */
const PROTECTED = true;

/** The record's text holds the text of each slice. */
type StoredSlices = Record<string, string>;
type StoredSlice = Record<string, unknown>;

const parseSlices = (text: string | null): StoredSlices => JSON.parse(text ?? "{}");
const parseSlice = (text = "{}"): StoredSlice => JSON.parse(text);
const getSlice = (slices: StoredSlices, sliceName: string): StoredSlice => parseSlice(slices[sliceName]);

/** Whose record it is: a person's id, "guest", or nothing as long as only the token of the person is known. */
const getOwner = (slices: StoredSlices): string => {
  const { authorizedUserId, authToken } = getSlice(slices, "user");
  return authToken ? String(authorizedUserId ?? "") : "guest";
};

/** The same for the record's text. */
export const parseOwner = (record: string | null): string => getOwner(parseSlices(record));

/** Whether the record's text keeps the choices of a person whom the server has signed out. */
export const hasKeptChoices = (record: string | null): boolean =>
  Boolean(getSlice(parseSlices(record), "user").keptChoices);

/** A credential is stored with its owner, so that another person's record never takes it. */
const serializeCredential = (credential: string, owner: string): string =>
  JSON.stringify({ credential, owner });

const parseCredential = (text: string | null, owner: string): string | null => {
  const stored = parseRecord(text);
  // Older versions stored the credential alone.
  if (typeof stored?.credential !== "string") return text;
  const belongsToOtherUser = stored.owner && owner && stored.owner !== owner;
  return belongsToOtherUser ? null : stored.credential;
};

/** Lays what a window has changed over the stored slice, of which another window may have changed other fields. */
const mergeChanges = (stored: string | undefined, previous: string | undefined, current: string): string => {
  if (!stored) return current;
  const merged = parseSlice(stored);
  const previousSlice = parseSlice(previous);
  const currentSlice = parseSlice(current);
  for (const field of Object.keys({ ...previousSlice, ...currentSlice })) {
    if (JSON.stringify(previousSlice[field]) !== JSON.stringify(currentSlice[field]))
      merged[field] = currentSlice[field];
  }
  return JSON.stringify(merged);
};

/**
 * The phone's plain storage, but for the credentials, which are kept in its secure one.
 *
 * The windows of a browser share both, and each has one of these. A window writes only over the record that it knows: one
 * that couldn't be read, or in which somebody else has signed in or out since, is replaced by a new sign-in alone.
 */
export const createProtectedStorage = () => {
  /** What secure storage holds by now; it is slow, and the record is written with every change of position. */
  const savedCredentials = new Map<string, string | null>();
  /** The record that this window has read or written last; undefined when it couldn't be read. */
  let knownSlices: StoredSlices | undefined;
  let lastToken: unknown = null;

  const readRecord = async (key: string): Promise<string | null> => {
    const text = await AsyncStorage.getItem(key);
    const slices = parseSlices(text);
    const owner = getOwner(slices);
    for (const [sliceName, field] of Object.entries(credentialFields)) {
      const state = getSlice(slices, sliceName);
      // Records of older versions hold the credential itself.
      if (state[field] !== PROTECTED) continue;
      const credentialKey = `${key}.${sliceName}.${field}`;
      const stored = await secureStorage.getItem(credentialKey);
      savedCredentials.set(credentialKey, stored);
      state[field] = parseCredential(stored, owner);
      // A restored backup comes without the credentials: what was signed in no longer is.
      if (state[field] === null) delete slices[sliceName];
      else slices[sliceName] = JSON.stringify(state);
    }
    knownSlices = parseSlices(text);
    lastToken = getSlice(slices, "user").authToken ?? null;
    return text && JSON.stringify(slices);
  };

  const saveCredential = async (credentialKey: string, stored: string | null): Promise<void> => {
    if (savedCredentials.get(credentialKey) === stored) return;
    if (stored === null) await secureStorage.removeItem(credentialKey);
    else await secureStorage.setItem(credentialKey, stored);
    savedCredentials.set(credentialKey, stored);
  };

  /** Whoever was signed out by the server may be back in another window, while this one hears of it only now. */
  const isKnownSession = async (key: string, storedOwner: string): Promise<boolean> => {
    const token = parseCredential(
      await secureStorage.getItem(`${key}.user.${credentialFields.user}`),
      storedOwner,
    );
    return token === null || token === lastToken;
  };

  const writeRecord = async (key: string, text: string): Promise<void> => {
    const slices = parseSlices(text);
    const { authToken, keptChoices } = getSlice(slices, "user");
    const owner = getOwner(slices);
    const isNewSignIn = Boolean(authToken) && authToken !== lastToken;
    const stored = isNewSignIn ? {} : parseSlices(await AsyncStorage.getItem(key));
    const storedOwner = getOwner(stored);
    // The other windows may have signed out before this one.
    const isKnownRecord = knownSlices && [getOwner(knownSlices), owner].includes(storedOwner);
    if (isNewSignIn) {
      // Another window may have changed it.
      savedCredentials.clear();
    } else if (!isKnownRecord || (keptChoices && !(await isKnownSession(key, storedOwner)))) {
      lastToken = authToken;
      return;
    }
    for (const [sliceName, field] of Object.entries(credentialFields)) {
      const state = getSlice(slices, sliceName);
      const credential = typeof state[field] === "string" ? state[field] : null;
      await saveCredential(
        `${key}.${sliceName}.${field}`,
        credential && serializeCredential(credential, owner),
      );
      slices[sliceName] = JSON.stringify({ ...state, [field]: credential && PROTECTED });
    }
    const merged = Object.entries(slices).map(([sliceName, current]) => [
      sliceName,
      mergeChanges(storedOwner === owner ? stored[sliceName] : undefined, knownSlices?.[sliceName], current),
    ]);
    await AsyncStorage.setItem(key, JSON.stringify(Object.fromEntries(merged)));
    knownSlices = slices;
    lastToken = authToken;
  };

  let lastWrite: Promise<unknown> = Promise.resolve();

  return {
    getItem: (key: string): Promise<string | null> =>
      readRecord(key).catch((error: unknown) => {
        crashReports.report(error);
        throw error;
      }),
    /** Writes follow each other: a slow sign-in never overtakes the sign-out after it. */
    setItem: (key: string, text: string): Promise<void> => {
      const next = lastWrite.then(() => writeRecord(key, text));
      lastWrite = next.catch(() => undefined);
      return next;
    },
    removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  };
};
