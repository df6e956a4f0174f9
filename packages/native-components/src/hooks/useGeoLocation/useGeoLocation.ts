import { useSelector } from "react-redux";
import type { RootState } from "../../reduxStore";
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

export type Position = ReturnType<GetGeoLocation>;

/** How many miles a person has to move before other venues are nearby. */
export const NEARBY_MILES = 0.5;

const getPosition = ({ user: { latitude, longitude } }: RootState): Position => ({ latitude, longitude });

const isNear = (current: Position, latest: Position, minMiles: number): boolean => {
  const distance = calculateDistanceAsCrow({ destination: current, geoLocation: latest });
  // A position that gets lost leaves the last one.
  return distance === null ? latest.latitude == null : distance < minMiles;
};

/**
 * The position for a query, which would otherwise be asked anew with every step of the person: a move counts from `minMiles`
 * miles on.
 */
export const useGeoLocation = (minMiles = 5): Position =>
  useSelector(getPosition, (current, latest) => isNear(current, latest, minMiles));
