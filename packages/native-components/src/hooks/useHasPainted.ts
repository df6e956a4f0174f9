import { useEffect, useState } from "react";

/**
 * Returns false until the first render is on screen. With this hook, the rows of a long list render their expensive part a frame
 * later, and only reserve its space at first. Scrolling would stutter if everything were rendered in one frame.
 */
export const useHasPainted = (): boolean => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsPainted(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
};
