/** Position of the text in steps that only show a message. */
export const ABOVE_CENTER_STYLE = { paddingBottom: 120 } as const;
