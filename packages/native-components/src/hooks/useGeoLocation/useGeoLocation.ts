import { useSelector } from "react-redux";
import type { RootState } from "../../reduxStore";
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

export type Position = ReturnType<GetGeoLocation>;

/** How many miles the user has to move before other venues count as nearby. */
export const NEARBY_MILES = 0.5;

const getPosition = ({ user: { latitude, longitude } }: RootState): Position => ({ latitude, longitude });

const isNear = (current: Position, latest: Position, minMiles: number): boolean => {
  const distance = calculateDistanceAsCrow({ destination: current, geoLocation: latest });
  // `distance` is null if one of the positions is unknown. If the phone has lost its position, the last one
  // is kept.
  return distance === null ? latest.latitude == null : distance < minMiles;
};

/**
 * Returns the user's position for a query. It only changes after the user has moved by `minMiles` miles.
 * Otherwise, the query would run again with every step.
 */
export const useGeoLocation = (minMiles = 5): Position =>
  useSelector(getPosition, (current, latest) => isNear(current, latest, minMiles));
