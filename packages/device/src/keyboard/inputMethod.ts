/**
 * Whether an input method, such as one for Japanese, handles this `keydown` itself: Enter then accepts the converted word, and
 * Escape cancels the conversion. Such keys have the code 229. `isComposing` doesn't tell: on Android it is true for every
 * unfinished word, and in Safari it is already false at the Enter that ends one.
 */
export const isInputMethodKey = (event: KeyboardEvent): boolean => event.keyCode === 229;
