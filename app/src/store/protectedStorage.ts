import { crashReports, secureStorage } from "@quorvale/device";
import { parseRecord } from "@quorvale/native-components/src/utilities/records";
import AsyncStorage from "@react-native-async-storage/async-storage";

/** The field of each slice that contains a login token. The stored record contains no other secrets. */
const credentialFields = { facebook: "accessToken", user: "authToken" };

/** The placeholder for a credential in the stored record. The credential itself is in secure storage. */
const PROTECTED = true;

/** The stored record: the JSON text of each slice, by the name of the slice. */
type StoredSlices = Record<string, string>;
type StoredSlice = Record<string, unknown>;

const parseSlices = (text: string | null): StoredSlices => JSON.parse(text ?? "{}");
const parseSlice = (text = "{}"): StoredSlice => JSON.parse(text);
const getSlice = (slices: StoredSlices, sliceName: string): StoredSlice => parseSlice(slices[sliceName]);

/**
 * Returns the id of the user to whom the record belongs. Returns "guest" if there is no token, and an empty
 * string if the id of the signed-in user isn't known yet.
 */
const getRecordOwner = (slices: StoredSlices): string => {
  const { authorizedUserId, authToken } = getSlice(slices, "user");
  return authToken ? String(authorizedUserId ?? "") : "guest";
};

/** Returns the owner of a stored record from its JSON text. */
export const parseRecordOwner = (record: string | null): string => getRecordOwner(parseSlices(record));

/** Returns whether the record still contains a user's settings after the server has ended their session. */
export const hasKeptUserSettings = (record: string | null): boolean =>
  Boolean(getSlice(parseSlices(record), "user").keptChoices);

/** Adds the owner to a credential, so that it is never used with another user's record. */
const serializeCredential = (credential: string, owner: string): string =>
  JSON.stringify({ credential, owner });

const parseCredential = (text: string | null, owner: string): string | null => {
  const stored = parseRecord(text);
  // Older versions stored only the credential, without an owner.
  if (typeof stored?.credential !== "string") return text;
  const belongsToOtherUser = stored.owner && owner && stored.owner !== owner;
  return belongsToOtherUser ? null : stored.credential;
};

/**
 * Adds the changes of this window to the stored slice. Fields that only another window has changed keep their
 * stored values.
 */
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
 * Creates the storage for the Redux store, which is saved as one record. Only the credentials aren't part of
 * this record, because they go to secure storage.
 *
 * In a browser, all windows of the app share the record. A window doesn't overwrite it if the user has signed
 * in or out in another window, or if the window couldn't read the record. But after a new sign-in, a window
 * always replaces the record.
 */
export const createProtectedStorage = () => {
  /**
   * The current content of secure storage. Only changes are written to it, because it is slow and the record
   * is saved often.
   */
  const savedCredentials = new Map<string, string | null>();
  /** The record that this window last read or wrote. Undefined if it couldn't be read. */
  let knownSlices: StoredSlices | undefined;
  let lastToken: unknown = null;

  const readRecord = async (key: string): Promise<string | null> => {
    const text = await AsyncStorage.getItem(key);
    const slices = parseSlices(text);
    const owner = getRecordOwner(slices);
    for (const [sliceName, field] of Object.entries(credentialFields)) {
      const state = getSlice(slices, sliceName);
      // Older versions stored the credential itself in the record.
      if (state[field] !== PROTECTED) continue;
      const credentialKey = `${key}.${sliceName}.${field}`;
      const stored = await secureStorage.getItem(credentialKey);
      savedCredentials.set(credentialKey, stored);
      state[field] = parseCredential(stored, owner);
      // Sign the user out by removing the slice. The credential is missing if the record was restored from a
      // backup.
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

  /**
   * Returns false if secure storage contains the token of another session. This happens if the user has
   * signed in again in another window.
   */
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
    const owner = getRecordOwner(slices);
    const isNewSignIn = Boolean(authToken) && authToken !== lastToken;
    const stored = isNewSignIn ? {} : parseSlices(await AsyncStorage.getItem(key));
    const storedOwner = getRecordOwner(stored);
    // After a sign-out in another window, the stored record already belongs to `owner`.
    const isKnownRecord = knownSlices && [getRecordOwner(knownSlices), owner].includes(storedOwner);
    if (isNewSignIn) {
      // Write all credentials, because another window may have changed them in secure storage.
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
    /**
     * Writes one record after the other. Otherwise, a slow sign-in could overwrite the sign-out that follows
     * it.
     */
    setItem: (key: string, text: string): Promise<void> => {
      const next = lastWrite.then(() => writeRecord(key, text));
      lastWrite = next.catch(() => undefined);
      return next;
    },
    removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
  };
};
