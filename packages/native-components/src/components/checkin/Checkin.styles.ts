/** Where the steps that only tell something have their text. */
export const ABOVE_THE_MIDDLE = { paddingBottom: 120 } as const;
