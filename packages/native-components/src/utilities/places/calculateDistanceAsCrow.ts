/**
 * Computes great-circle distance with the haversine formula, treating the earth as a sphere. This
 * radius is in miles, which sets the unit of the result.
 */
const EARTH_RADIUS = 3958.754641;

type Place = { readonly latitude?: number | null; readonly longitude?: number | null };

const degreesToRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** Returns the distance between two places in miles, as the crow flies, or null if one of them is unknown. */
export const calculateDistanceAsCrow = ({
  destination,
  geoLocation,
}: {
  destination?: Place | null;
  geoLocation?: Place | null;
}): number | null => {
  const { latitude: toLatitude, longitude: toLongitude } = destination ?? {};
  const { latitude: fromLatitude, longitude: fromLongitude } = geoLocation ?? {};
  // Compares with null because 0 is a valid coordinate, on the equator or the prime meridian.
  if (toLatitude == null || toLongitude == null || fromLatitude == null || fromLongitude == null) return null;
  const halfLatitude = degreesToRadians(toLatitude - fromLatitude) / 2;
  const halfLongitude = degreesToRadians(toLongitude - fromLongitude) / 2;
  const haversine =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(degreesToRadians(fromLatitude)) *
      Math.cos(degreesToRadians(toLatitude)) *
      Math.sin(halfLongitude) ** 2;
  // `atan2` gives half the central angle, hence the factor 2. Identical places give 0, and one
  // degree of latitude apart gives about 69.1 miles.
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(haversine), Math.sqrt(1 - haversine));
};
