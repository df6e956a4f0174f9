import { useEffect, useState } from "react";

const MAX_FUSE_MS = 10_000;

/**
 * Throws an error to test an error boundary. `fuseLength` is the delay in milliseconds, which is random by
 * default.
 */
export const Dynamite = ({ fuseLength }: { fuseLength?: number }) => {
  const [isLit, setIsLit] = useState(true);
  // This effect has no dependencies on purpose: every render restarts the timer.
  useEffect(() => {
    const fuse = setTimeout(() => setIsLit(false), fuseLength ?? Math.floor(Math.random() * MAX_FUSE_MS));
    return () => clearTimeout(fuse);
  });
  if (!isLit) throw new Error("Playing with Dynamite is fun!");
  return null;
};
