/** Only browsers cut off the last letter of a line, so only they need a style (`oneLineStyle.web.ts`). */
export const oneLineStyle = undefined;
