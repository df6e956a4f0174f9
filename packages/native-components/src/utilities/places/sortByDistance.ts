type Place = { readonly distance: number | null };

/** How many places to fetch before sorting them by distance. The API can't sort them, so the nearest one may be the last. */
export const MAX_PLACES = 1000;

/** Sorts the nearest places first, because the API can't do it. Places at an unknown distance come last. */
export const sortByDistance = <Row extends Place>(places: readonly Row[]): Row[] =>
  [...places].sort((one, other) => (one.distance ?? Number.MAX_VALUE) - (other.distance ?? Number.MAX_VALUE));
