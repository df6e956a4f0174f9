import { type ReactNode, useEffect, useState } from "react";

const LONGEST_WAIT = 1000;

/** Mounts services that draw nothing once the app has a moment, so that the first screen doesn't wait for them. */
export const AfterFirstDrawing = ({ children }: { children: ReactNode }) => {
  const [hasTime, setHasTime] = useState(false);
  useEffect(() => {
    const request = requestIdleCallback(() => setHasTime(true), { timeout: LONGEST_WAIT });
    return () => cancelIdleCallback(request);
  }, []);
  return hasTime ? children : null;
};
