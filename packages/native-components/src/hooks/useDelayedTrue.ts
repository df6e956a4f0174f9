import { useEffect, useState } from "react";

/** Whether something has been so for the given time, in milliseconds, and still is. */
export const useDelayedTrue = (isSo: boolean, time: number): boolean => {
  const [hasLasted, setHasLasted] = useState(false);
  useEffect(() => {
    setHasLasted(false);
    if (!isSo) return;
    const timer = setTimeout(setHasLasted, time, true);
    return () => clearTimeout(timer);
  }, [isSo, time]);
  return isSo && hasLasted;
};
