export type Position = { latitude: number; longitude: number };

export type WatchOptions = {
  /** Asks for the best that the phone can tell, at the cost of its battery. */
  isPrecise?: boolean;
};

export type LocationService = {
  /**
   * Follows the phone's position until the returned function is called. A watch that starts without permission stays
   * silent, also when the permission comes later.
   */
  watchPosition: (onPosition: (position: Position) => void, options?: WatchOptions) => () => void;
  /** Where the phone is, or was some minutes ago. Fails when it can't tell or may not. */
  getPosition: () => Promise<Position>;
};
