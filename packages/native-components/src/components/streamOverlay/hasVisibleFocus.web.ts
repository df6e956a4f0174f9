/**
 * Whether the focused element is shown as focused. In browsers, a click or tap focuses a button too, but doesn't make the focus
 * visible.
 */
export const hasVisibleFocus = (): boolean => document.activeElement?.matches(":focus-visible") ?? false;
