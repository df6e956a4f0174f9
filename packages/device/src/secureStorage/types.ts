export type SecureStorageService = {
  /** Null for an item that was never set, and for one that can't be read any more. */
  getItem: (name: string) => Promise<string | null>;
  setItem: (name: string, value: string) => Promise<void>;
  removeItem: (name: string) => Promise<void>;
};
