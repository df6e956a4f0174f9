import { type ReactNode, useEffect, useState } from "react";
import { whenIdle } from "./whenIdle";

/** Mounts services that draw nothing once the app has a moment, so that the first screen doesn't wait for them. */
export const AfterFirstDrawing = ({ children }: { children: ReactNode }) => {
  const [hasTime, setHasTime] = useState(false);
  useEffect(() => whenIdle(() => setHasTime(true)), []);
  return hasTime ? children : null;
};
