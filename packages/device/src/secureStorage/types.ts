export type SecureStorageService = {
  /** Returns null if the item was never set or can no longer be read. */
  getItem: (name: string) => Promise<string | null>;
  setItem: (name: string, value: string) => Promise<void>;
  removeItem: (name: string) => Promise<void>;
};
