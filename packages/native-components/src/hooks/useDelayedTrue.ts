import { useEffect, useState } from "react";

/** Returns true once `value` has been true for `delay` milliseconds without interruption. */
export const useDelayedTrue = (value: boolean, delay: number): boolean => {
  const [isDelayOver, setIsDelayOver] = useState(false);
  useEffect(() => {
    setIsDelayOver(false);
    if (!value) return;
    const timer = setTimeout(setIsDelayOver, delay, true);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return value && isDelayOver;
};
