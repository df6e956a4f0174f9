type Place = { readonly distance: number | null };

/** How many places to ask for where the nearest may be any of them. */
export const MAX_PLACES = 1000;

/** The nearest first, an order that the API doesn't offer. Last are those whose distance isn't known. */
export const sortByDistance = <Row extends Place>(places: readonly Row[]): Row[] =>
  [...places].sort((one, other) => (one.distance ?? Number.MAX_VALUE) - (other.distance ?? Number.MAX_VALUE));
