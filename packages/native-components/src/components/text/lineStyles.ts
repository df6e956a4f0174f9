/** Phones need no styles here. Only browsers cut off the last letter of a line (see `lineStyles.web.ts`). */
export const oneLineStyle = undefined;
export const multiLineStyle = undefined;
