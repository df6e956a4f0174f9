import { useSelector } from "react-redux";
import type { RootState } from "../../reduxStore";
import type { GetGeoLocation } from "../../routes";
import { calculateDistanceAsCrow } from "../../utilities/places";

export type Position = ReturnType<GetGeoLocation>;

/** How many miles a person has to move before it counts. */
const REACH = 5;

const getPosition = ({ user: { latitude, longitude } }: RootState): Position => ({ latitude, longitude });

const getIsNear = (held: Position, latest: Position): boolean => {
  const distance = calculateDistanceAsCrow({ destination: held, geoLocation: latest });
  // A position that gets lost leaves the last one.
  return distance === null ? latest.latitude == null : distance < REACH;
};

/** The position for a query, which would otherwise be asked anew with every step of the person. */
export const useGeoLocation = (): Position => useSelector(getPosition, getIsNear);
