/** Where the steps that only tell something have their text. */
export const ABOVE_CENTER_STYLE = { paddingBottom: 120 } as const;
