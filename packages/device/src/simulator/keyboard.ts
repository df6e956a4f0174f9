/**
 * Reserves space for a simulated keyboard at the bottom of the page. Like a phone, it keeps the focused field
 * visible.
 */
export const setKeyboardHeight = (height: number): void => {
  document.documentElement.style.setProperty("--keyboard-height", `${height}px`);
  document.activeElement?.scrollIntoView({ block: "nearest" });
};
