/** The short films of which recordings consist, in playing order. `drawFilms.ts` creates them. `duration` is in seconds. */
export const films = [
  { name: "warmUp", duration: 20 },
  { name: "workout", duration: 30 },
  { name: "coolDown", duration: 15 },
] as const;

/** The segment that every live stream repeats. */
export const liveSegment = { name: "live", duration: 4 } as const;
