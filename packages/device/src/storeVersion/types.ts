export type StoreVersionService = {
  /**
   * Returns whether the store has a newer version than the running one. Fails if the store can't be reached.
   */
  check: () => Promise<{ isUpdateNeeded: boolean }>;
  /** URL where the newest version can be downloaded. */
  updateUrl: string;
};
