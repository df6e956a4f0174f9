/** Reserves space for a simulated keyboard at the bottom of the page, and keeps the focused field visible, like a phone. */
export const setKeyboardHeight = (height: number): void => {
  document.documentElement.style.setProperty("--keyboard-height", `${height}px`);
  document.activeElement?.scrollIntoView({ block: "nearest" });
};
