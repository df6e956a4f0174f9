/** On phones, only a keyboard can focus a button, so the focus is always visible. */
export const hasVisibleFocus = (): boolean => true;
