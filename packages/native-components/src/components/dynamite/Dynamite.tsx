import { useEffect, useState } from "react";

const MAX_FUSE = 10_000;

/** Fails after a while, at a random time when no fuse is given, to see an error boundary at work. */
export const Dynamite = ({ fuseLength }: { fuseLength?: number }) => {
  const [isLit, setIsLit] = useState(true);
  // Without dependencies: every new drawing lights a new fuse.
  useEffect(() => {
    const fuse = setTimeout(() => setIsLit(false), fuseLength ?? Math.floor(Math.random() * MAX_FUSE));
    return () => clearTimeout(fuse);
  });
  if (!isLit) throw new Error("Playing with Dynamite is fun!");
  return null;
};
