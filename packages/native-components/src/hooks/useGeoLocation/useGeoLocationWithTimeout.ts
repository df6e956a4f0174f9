import { permissions } from "@quorvale/device";
import { useEffect, useState } from "react";
import { type Position, useGeoLocation } from "./useGeoLocation";

/** How long the first queries of a screen wait for the position. */
const TIMEOUT_MS = 200;

/**
 * Like `useGeoLocation`, but for screens that may open before the position is known. Don't run their queries
 * while `isLocating` is true. Otherwise, they would run twice: first without the position, and then with it.
 */
export const useGeoLocationWithTimeout = (): Position & { isLocating: boolean } => {
  const position = useGeoLocation();
  const [isWaiting, setIsWaiting] = useState(true);
  const isLocating = isWaiting && position.latitude === null;
  useEffect(() => {
    if (!isLocating) return;
    const stopWaiting = () => setIsWaiting(false);
    const timeout = setTimeout(stopWaiting, TIMEOUT_MS);
    permissions.check("location").then((status) => {
      if (status !== "granted") stopWaiting();
    }, stopWaiting);
    return () => clearTimeout(timeout);
  }, [isLocating]);
  return { ...position, isLocating };
};
