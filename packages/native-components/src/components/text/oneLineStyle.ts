/** Phones need no style here. Only browsers cut off the last letter of a line (see `oneLineStyle.web.ts`). */
export const oneLineStyle = undefined;
