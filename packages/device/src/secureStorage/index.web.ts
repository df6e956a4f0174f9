import type { SecureStorageService } from "./types";

/**
 * Name of the database's store for the encrypted values and their encryption key. The page can use this key,
 * but can't read it. So nobody can decrypt the values outside of this page.
 */
const STORE_NAME = "secrets";
const ENCRYPTION_KEY_NAME = "key";

type EncryptedValue = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const openDatabase = (): Promise<IDBDatabase> =>
  new Promise((resolve, reject) => {
    if (!isSecureContext)
      throw new Error("Secrets can't be stored on an insecure page. Open it over https or from localhost.");
    const request = indexedDB.open("quorvale", 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE_NAME);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * Sends one request to the store, and returns its result once the change is saved. Other tabs can't change
 * the store while the request is running.
 */
const runTransaction = async <Result>(
  mode: IDBTransactionMode,
  createRequest: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> => {
  const database = await openDatabase();
  try {
    return await new Promise((resolve, reject) => {
      const transaction = database.transaction(STORE_NAME, mode);
      const request = createRequest(transaction.objectStore(STORE_NAME));
      transaction.oncomplete = () => resolve(request.result);
      transaction.onabort = () => reject(transaction.error);
    });
  } finally {
    database.close();
  }
};

const getOrCreateEncryptionKey = async (): Promise<CryptoKey> => {
  const storedKey = await runTransaction<CryptoKey | undefined>("readonly", (store) =>
    store.get(ENCRYPTION_KEY_NAME),
  );
  if (storedKey) return storedKey;
  const newKey = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // Another tab may have stored a key in the meantime. Then use that key, so that all tabs share one.
  const otherTabKey = await runTransaction<CryptoKey | undefined>("readwrite", (store) => {
    const request = store.get(ENCRYPTION_KEY_NAME);
    request.onsuccess = () => {
      if (!request.result) store.put(newKey, ENCRYPTION_KEY_NAME);
    };
    return request;
  });
  return otherTabKey ?? newKey;
};

const toItemKey = (name: string): string => `item:${name}`;

/**
 * Returns the parameters for encrypting an item. They include the item's name, so that its encrypted value
 * can't be used for another item.
 */
const getCipherParams = (name: string, iv: EncryptedValue["iv"]): AesGcmParams => ({
  name: "AES-GCM",
  iv,
  additionalData: new TextEncoder().encode(name),
});

export const secureStorage: SecureStorageService = {
  getItem: async (name) => {
    const encrypted = await runTransaction<EncryptedValue | undefined>("readonly", (store) =>
      store.get(toItemKey(name)),
    );
    if (!encrypted) return null;
    const key = await getOrCreateEncryptionKey();
    try {
      return new TextDecoder().decode(
        await crypto.subtle.decrypt(getCipherParams(name, encrypted.iv), key, encrypted.data),
      );
    } catch {
      return null;
    }
  },
  setItem: async (name, value) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      getCipherParams(name, iv),
      await getOrCreateEncryptionKey(),
      new TextEncoder().encode(value),
    );
    await runTransaction("readwrite", (store) =>
      store.put({ iv, data } satisfies EncryptedValue, toItemKey(name)),
    );
  },
  removeItem: async (name) => {
    await runTransaction("readwrite", (store) => store.delete(toItemKey(name)));
  },
};
