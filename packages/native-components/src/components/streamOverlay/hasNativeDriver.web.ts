/** A browser has nothing but the page to animate with. */
export const hasNativeDriver = false;
