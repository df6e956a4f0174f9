import { useEffect } from "react";

/** More elements than a user focuses on one screen before going back. */
const MAX_HISTORY = 100;

const TEXT_FIELDS = "input:not([type=checkbox], [type=radio]), textarea";

/** Elements that have had the focus, the latest first. */
let focusHistory: HTMLElement[] = [];

/**
 * Remembers which elements get the focus. The page calls this once when it starts. Text fields are skipped, because focusing one
 * again could restart its search or open the keyboard.
 */
export const trackFocus = (): void =>
  document.addEventListener("focusin", ({ target }) => {
    const element = target as HTMLElement;
    if (element.matches(TEXT_FIELDS)) return;
    const others = focusHistory.filter((other) => other !== element && other.isConnected);
    focusHistory = [element, ...others].slice(0, MAX_HISTORY);
  });

const restoreFocus = (): void => {
  for (const element of focusHistory) {
    if (document.activeElement && document.activeElement !== document.body) return;
    // Removed and disabled elements don't take the focus. Then the loop tries the next one.
    element.focus({ preventScroll: true });
  }
};

/**
 * Restores the focus when the modal or screen that calls this hook unmounts. The browser's modals do so themselves, but only for
 * the element that had the focus when they opened. A button that was disabled during its request has lost the focus by then.
 */
export const useRestoreFocus = (): void =>
  useEffect(() => () => void (globalThis.document && setTimeout(restoreFocus)), []);
