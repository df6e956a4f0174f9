import { useEffect, useState } from "react";

/**
 * Returns false until the first render is visible on the screen. The rows of long lists use this hook to
 * render their expensive part one frame later. If they rendered everything in one frame, scrolling would
 * stutter.
 */
export const useHasPainted = (): boolean => {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsPainted(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
};
