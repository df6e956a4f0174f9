/** Covers the foot of the page. Like a phone's keyboard it leaves the focused field in sight. */
export const setKeyboardHeight = (height: number): void => {
  document.documentElement.style.setProperty("--keyboard-height", `${height}px`);
  document.activeElement?.scrollIntoView({ block: "nearest" });
};
