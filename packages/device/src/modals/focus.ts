import { useEffect } from "react";

/**
 * Maximum length of `focusHistory`. A user hardly ever focuses more elements on one screen before going back.
 */
const MAX_HISTORY = 100;

const TEXT_FIELDS = "input:not([type=checkbox], [type=radio]), textarea";

/** Elements that have had the focus, the latest one first. */
let focusHistory: HTMLElement[] = [];

/**
 * Remembers which elements get the focus. The page calls this once when it starts. Text fields are left out,
 * because restoring their focus could open the keyboard or restart a search.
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
    // Removed and disabled elements can't get the focus. Then the loop tries the next element.
    element.focus({ preventScroll: true });
  }
};

/**
 * Restores focus when the modal or screen that uses this hook unmounts. Browser modals only restore it to the
 * element that had the focus when they opened. But a button that is disabled during its request has already
 * lost the focus by then.
 */
export const useRestoreFocus = (): void =>
  useEffect(() => () => void (globalThis.document && setTimeout(restoreFocus)), []);
