/**
 * Whether the browser highlights the focused element. After a click or tap, a button has the focus, but no
 * highlight.
 */
export const hasVisibleFocus = (): boolean => document.activeElement?.matches(":focus-visible") ?? false;
