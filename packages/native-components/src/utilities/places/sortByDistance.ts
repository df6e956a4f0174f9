type Place = { readonly distance: number | null };

/** The nearest first, an order that the API doesn't offer. Last are those whose distance isn't known. */
export const sortByDistance = <Row extends Place>(places: readonly Row[]): Row[] =>
  [...places].sort((one, other) => (one.distance ?? Number.MAX_VALUE) - (other.distance ?? Number.MAX_VALUE));
