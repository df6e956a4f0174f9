export type Position = { latitude: number; longitude: number };

export type WatchOptions = {
  /** Asks for the best that the phone can tell, at the cost of its battery. */
  isPrecise?: boolean;
};

/** Which position will do that the phone knows already, without looking for a new one. */
type PositionRequirements = {
  /** In milliseconds. */
  maxAge: number;
  /** How far it may be off, in metres. */
  requiredAccuracy?: number;
};

export type LocationService = {
  /**
   * Follows the phone's position until the returned function is called. A watch that starts without permission stays
   * silent, also when the permission comes later.
   */
  watchPosition: (onPosition: (position: Position) => void, options?: WatchOptions) => () => void;
  /** Where the phone is; without a need also where it was some minutes ago. Fails when it can't tell or may not. */
  getPosition: (requirements?: PositionRequirements) => Promise<Position>;
};
