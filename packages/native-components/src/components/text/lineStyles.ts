/** Phones need no styles here, because only browsers cut off the last letter (see `lineStyles.web.ts`). */
export const oneLineStyle = undefined;
export const multiLineStyle = undefined;
