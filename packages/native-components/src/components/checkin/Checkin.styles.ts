/** The style that moves the text above the center, in steps that only show a message. */
export const ABOVE_CENTER_STYLE = { paddingBottom: 120 } as const;
