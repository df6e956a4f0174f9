/** Phones draw a letter whole where its text ends. */
export const oneLineStyle = undefined;
