export type StoreVersionService = {
  /** Whether the store holds a newer version than the running one. Fails when the store can't be asked. */
  check: () => Promise<{ isUpdateNeeded: boolean }>;
  /** Where the newest version is to be had. */
  updateUrl: string;
};
