/**
 * Returns whether a `keydown` event belongs to an input method, such as one for Japanese. In this case, Enter
 * accepts a converted word, and Escape cancels the conversion. Such events have the key code 229.
 *
 * Don't use `isComposing` for this. On Android, it is true for every unfinished word. In Safari, it is
 * already false when Enter ends a conversion.
 */
export const isInputMethodKey = (event: KeyboardEvent): boolean => event.keyCode === 229;
