import { useEffect, useState } from "react";
import type { GetGeoLocation } from "../../routes";
import { generateSetupTimer, type Position } from "./useGeoLocation.utils";

type Options = {
  getGeoLocation: GetGeoLocation;
  /** How many miles a person has to move before it counts. */
  distanceThreshold?: number;
  /** Milliseconds. */
  interval?: number;
};

/** The position for a query, which would otherwise be asked anew with every step of the person. */
export const useGeoLocation = ({
  distanceThreshold = 5,
  getGeoLocation,
  interval = 1000,
}: Options): Position => {
  const [location, setLocation] = useState(getGeoLocation);
  useEffect(generateSetupTimer({ distanceThreshold, getGeoLocation, interval, setLocation }), []);
  return location;
};
