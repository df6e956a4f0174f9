type Point = { latitude: number | null; longitude: number | null };

const earthRadius = 3958.8;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** Returns the distance between two points in miles; null if one of them is unknown. */
export const getDistance = (from: Point | null, to: Point | null): number | null => {
  if (from?.latitude == null || from.longitude == null || to?.latitude == null || to.longitude == null)
    return null;
  const latitudes = Math.sin(toRadians(to.latitude - from.latitude) / 2) ** 2;
  const longitudes = Math.sin(toRadians(to.longitude - from.longitude) / 2) ** 2;
  const chord =
    latitudes + longitudes * Math.cos(toRadians(from.latitude)) * Math.cos(toRadians(to.latitude));
  return 2 * earthRadius * Math.asin(Math.sqrt(chord));
};

/**
 * Returns whether two points are at most `miles` apart. Without `miles`, this is always true. Otherwise, it
 * is false if a point is unknown.
 */
export const isWithin = (miles: number | null | undefined, from: Point, to: Point | null): boolean =>
  miles == null || (getDistance(from, to) ?? Infinity) <= miles;
