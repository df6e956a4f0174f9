import { useEffect, useState } from "react";

/** Whether something has been so for the given time, in milliseconds, and still is. */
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
