/** Phones can animate the opacity natively, so that the animation stays smooth while JavaScript is busy. */
export const hasNativeDriver = true;
