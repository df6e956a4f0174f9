import { permissions } from "@quorvale/device";
import { useEffect, useState } from "react";
import { type Position, useGeoLocation } from "./useGeoLocation";

/** How long a screen's first lists wait for the position, in milliseconds. */
const TIMEOUT_MS = 200;

/**
 * The position like `useGeoLocation`, for a screen that the app may start with: `isLocating` tells its lists to wait for
 * a moment, as they would otherwise be asked for twice, without and with the position.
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
