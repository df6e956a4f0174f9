import { secureStorage } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";

/** Each slice's credential. No other field of the persisted record is a secret. */
const credentials = { facebook: "accessToken", user: "authToken" };

/** Stands in the stored record for a credential that is kept in secure storage. */
const PROTECTED = true;

/** The record's text holds the text of each slice. */
type StoredSlices = Record<string, string>;
type StoredSlice = Record<string, unknown>;

const readSlice = (slices: StoredSlices, slice: string): StoredSlice => JSON.parse(slices[slice] ?? "{}");

const getItem = async (key: string): Promise<string | null> => {
  const text = await AsyncStorage.getItem(key);
  if (!text) return null;
  const slices: StoredSlices = JSON.parse(text);
  for (const [slice, field] of Object.entries(credentials)) {
    const state = readSlice(slices, slice);
    // Records of older versions hold the credential itself.
    if (state[field] !== PROTECTED) continue;
    const name = `${key}.${slice}.${field}`;
    const credential = await secureStorage.getItem(name);
    written.set(name, credential);
    state[field] = credential;
    // A restored backup comes without the credentials: what was signed in no longer is.
    if (state[field] === null) delete slices[slice];
    else slices[slice] = JSON.stringify(state);
  }
  return JSON.stringify(slices);
};

/** What secure storage holds by now; it is slow, and the record is written with every change of position. */
const written = new Map<string, string | null>();

const protect = async (name: string, credential: string | null): Promise<void> => {
  if (written.get(name) === credential) return;
  if (credential === null) await secureStorage.removeItem(name);
  else await secureStorage.setItem(name, credential);
  written.set(name, credential);
};

const write = async (key: string, text: string): Promise<void> => {
  const slices: StoredSlices = JSON.parse(text);
  for (const [slice, field] of Object.entries(credentials)) {
    const state = readSlice(slices, slice);
    const credential = typeof state[field] === "string" ? state[field] : null;
    await protect(`${key}.${slice}.${field}`, credential);
    slices[slice] = JSON.stringify({ ...state, [field]: credential && PROTECTED });
  }
  await AsyncStorage.setItem(key, JSON.stringify(slices));
};

let lastWrite: Promise<unknown> = Promise.resolve();

/**
 * The phone's plain storage, but for the credentials, which are kept in its secure one. Writes follow each other: a slow
 * sign-in never overtakes the sign-out after it.
 */
export const protectedStorage = {
  getItem,
  setItem: (key: string, text: string): Promise<void> => {
    const next = lastWrite.then(() => write(key, text));
    lastWrite = next.catch(() => undefined);
    return next;
  },
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
