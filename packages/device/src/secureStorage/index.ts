import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from "expo-secure-store";
import type { SecureStorageService } from "./types";

/**
 * Converts a name to a key for the phone's storage. Keys can only contain letters, digits, dots, dashes and
 * underscores. Different names always get different keys.
 */
const toKey = (name: string): string =>
  name.replace(/[^A-Za-z0-9.-]/gu, (letter) => `_${letter.codePointAt(0)?.toString(16)}_`);

/**
 * Lets the app read the items while the phone is locked, for example when a notification starts the app. The
 * items are never part of a backup.
 */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const secureStorage: SecureStorageService = {
  getItem: (name) => getItemAsync(toKey(name), options),
  setItem: (name, value) => setItemAsync(toKey(name), value, options),
  removeItem: (name) => deleteItemAsync(toKey(name), options),
};
