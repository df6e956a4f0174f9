import { useEffect, useState } from "react";

/**
 * False until what was drawn first is on screen. The row of a long list draws its heavy part then, whose room it keeps: a
 * frame that had to take all of it would hold up the finger.
 */
export const useHasPainted = (): boolean => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsPainted(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
};
