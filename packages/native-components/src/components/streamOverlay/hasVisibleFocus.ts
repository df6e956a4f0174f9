/** On a phone nothing but a keyboard gives a button the focus. */
export const hasVisibleFocus = (): boolean => true;
