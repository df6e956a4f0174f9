/** In browsers, animations can only run in JavaScript. */
export const hasNativeDriver = false;
