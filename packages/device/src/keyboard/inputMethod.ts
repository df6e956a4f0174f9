/**
 * Returns whether an input method, such as one for Japanese, handles this `keydown` itself: Enter then accepts the converted
 * word, and Escape cancels the conversion. Such events have the key code 229.
 *
 * `isComposing` is unreliable here. On Android it is true for every unfinished word, and in Safari it is already false at the
 * Enter that ends a conversion.
 */
export const isInputMethodKey = (event: KeyboardEvent): boolean => event.keyCode === 229;
