import { useEffect, useState } from "react";
import type { GetGeoLocation } from "../../routes";
import { generateLook, generateSetupTimer, type Position } from "./useGeoLocation.utils";

type Options = {
  getGeoLocation: GetGeoLocation;
  /** How many miles a person has to move before it counts. */
  distanceThreshold?: number;
  /** Milliseconds. */
  interval?: number;
};

/** The held position, and a function that looks at once whether there is a new one that counts. */
export const useHeldPosition = ({ distanceThreshold = 5, getGeoLocation, interval = 1000 }: Options) => {
  const [position, setPosition] = useState(getGeoLocation);
  const look = generateLook({ distanceThreshold, getGeoLocation, setPosition });
  useEffect(generateSetupTimer({ interval, look }), []);
  return [position, look] as const;
};

/** The position for a query, which would otherwise be asked anew with every step of the person. */
export const useGeoLocation = (options: Options): Position => useHeldPosition(options)[0];
