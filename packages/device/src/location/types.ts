export type Position = { latitude: number; longitude: number };

export type LocationService = {
  /** Follows the phone's position until the returned function is called. Without permission nothing comes. */
  watchPosition: (onPosition: (position: Position) => void, options?: { isPrecise?: boolean }) => () => void;
  /** Fails when the phone can't tell or may not. */
  getPosition: () => Promise<Position>;
};
