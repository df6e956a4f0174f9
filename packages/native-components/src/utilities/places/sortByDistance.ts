type Place = { readonly distance: number | null };

/**
 * The maximum number of places to fetch. The API can't sort places by distance, so the app fetches all of
 * them to find the nearest ones.
 */
export const MAX_PLACES = 1000;

/** Sorts places by distance, the nearest one first. Places with an unknown distance come last. */
export const sortByDistance = <Row extends Place>(places: readonly Row[]): Row[] =>
  [...places].sort((one, other) => (one.distance ?? Number.MAX_VALUE) - (other.distance ?? Number.MAX_VALUE));
