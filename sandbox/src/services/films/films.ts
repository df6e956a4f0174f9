/**
 * The clips that make up a recording, in playing order. `drawFilms.ts` creates them. `duration` is in
 * seconds.
 */
export const films = [
  { name: "warmUp", duration: 20 },
  { name: "workout", duration: 30 },
  { name: "coolDown", duration: 15 },
] as const;

/** The clip that every live stream repeats. */
export const liveSegment = { name: "live", duration: 4 } as const;
