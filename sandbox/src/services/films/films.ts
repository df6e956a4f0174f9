/** The sandbox's short films, in the order in which a recording plays them. `drawFilms.ts` draws them. */
export const films = [
  { name: "warmUp", duration: 20 },
  { name: "workout", duration: 30 },
  { name: "coolDown", duration: 15 },
] as const;

/** The piece that the live picture repeats. */
export const liveSegment = { name: "live", duration: 4 } as const;
