import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from "expo-secure-store";
import type { SecureStorageService } from "./types";

/** The phone's store takes only letters, digits, dots, dashes and underscores; two names never end up as the same key. */
const toKey = (name: string): string =>
  name.replace(/[^A-Za-z0-9.-]/gu, (letter) => `_${letter.codePointAt(0)?.toString(16)}_`);

/** Readable while the phone is locked, so that a notification can start the app, and never part of a backup. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage: SecureStorageService = {
  getItem: (name) => getItemAsync(toKey(name), options),
  setItem: (name, value) => setItemAsync(toKey(name), value, options),
  removeItem: (name) => deleteItemAsync(toKey(name), options),
};
