/** In a browser each press gives a button the focus, which then doesn't show. */
export const hasVisibleFocus = (): boolean => document.activeElement?.matches(":focus-visible") ?? false;
