/** Style for steps that only show a message. It moves the text above the center. */
export const ABOVE_CENTER_STYLE = { paddingBottom: 120 } as const;
